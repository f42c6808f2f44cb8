import type { PaymentMethod } from '@/backend_client';
import { HERE } from '../http/HERE';
import { html, link } from './html';

interface DemoCard {
  label: string;
  method: Partial<PaymentMethod>;
}

/** Each card's number decides what the bank makes of its payments. */
export const DEMO_CARDS: Record<string, DemoCard> = {
  visa: { label: 'Visa 4242, pays at once', method: { name: 'Visa 4242', cardNetwork: 'visa' } },
  mastercard: {
    label: 'Mastercard 3155, asks you to confirm',
    method: { name: 'Mastercard 3155', cardNetwork: 'mastercard' },
  },
  maestro: { label: 'Maestro 0341, is declined', method: { name: 'Maestro 0341', cardNetwork: 'maestro' } },
};

/** The processor's page for a new payment method. Some processors send it as HTML, so its links are full addresses. */
export const cardChoice = (intentId: number | string): string =>
  html(
    'Add a card',
    `<p>Choose one of the demo bank’s cards.</p>${Object.entries(DEMO_CARDS)
      .map(([card, { label }]) => link(`${HERE}/bank/cards/${intentId}/saved?card=${card}`, label))
      .join('')}`,
  );

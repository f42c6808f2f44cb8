import type { PaymentMethod } from '@/backend_client';

export type BankDecision = 'pays' | 'asks' | 'declines';

/** How the bank decides on a card, by the card's last four digits. */
const TEST_CARDS: Record<string, BankDecision> = { '4242': 'pays', '3155': 'asks', '0341': 'declines' };

export const bankDecision = ({ name, hasExpired }: PaymentMethod): BankDecision =>
  hasExpired ? 'declines' : (TEST_CARDS[name.slice(-4)] ?? 'pays');

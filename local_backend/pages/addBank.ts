import type { FastifyInstance, FastifyReply } from 'fastify';
import type { PaymentMethod } from '@/backend_client';
import type { Backend } from '../Backend';
import { decide } from '../lives/transactions';
import { html, link } from './html';

const CARDS: Record<string, { label: string; method: Partial<PaymentMethod> }> = {
  visa: { label: 'Visa 4242, pays at once', method: { name: 'Visa 4242', cardNetwork: 'visa' } },
  mastercard: {
    label: 'Mastercard 3155, asks you to confirm',
    method: { name: 'Mastercard 3155', cardNetwork: 'mastercard' },
  },
  maestro: { label: 'Maestro 0341, is declined', method: { name: 'Maestro 0341', cardNetwork: 'maestro' } },
};

const send = (reply: FastifyReply, title: string, content: string) =>
  reply.type('text/html; charset=utf-8').send(html(title, content));

/** Stand-ins for the payment processor and the user's bank. */
export const addBank = (server: FastifyInstance, backend: Backend): void => {
  // A new payment method: its number chooses how the bank will decide.
  server.get<{ Params: { id: string } }>('/bank/cards/:id', async ({ params: { id } }, reply) => {
    const choices = Object.entries(CARDS).map(([card, { label }]) =>
      link(`/bank/cards/${id}/saved?card=${card}`, label),
    );
    return send(reply, 'Add a card', `<p>Choose one of the demo bank’s cards.</p>${choices.join('')}`);
  });
  server.get<{ Params: { id: string }; Querystring: { card?: string } }>(
    '/bank/cards/:id/saved',
    async ({ params: { id }, query: { card = '' } }, reply) => {
      const intent = backend.world.methodIntents.get(Number(id));
      if (intent) intent.method = CARDS[card]?.method ?? {};
      return send(reply, 'Card saved', '<p>You can return to the app.</p>');
    },
  );

  // A payment that waits for the user.
  server.get<{ Params: { id: string } }>('/bank/payments/:id', async ({ params: { id } }, reply) => {
    const { totalAmount = 0, currencyId = 0 } = backend.world.transactions.get(Number(id))?.record ?? {};
    const amount = `${totalAmount.toFixed(2)} ${backend.world.currencies[currencyId]?.code ?? ''}`;
    return send(
      reply,
      'Confirm your payment',
      `<p>Charge Demo asks for ${amount}.</p>
      ${link(`/bank/payments/${id}/confirmed`, 'Confirm')}${link(`/bank/payments/${id}/declined`, 'Decline', true)}`,
    );
  });
  for (const [answer, isPaid] of Object.entries({ confirmed: true, declined: false })) {
    server.get<{ Params: { id: string } }>(`/bank/payments/:id/${answer}`, async ({ params: { id } }, reply) => {
      decide(backend, Number(id), isPaid);
      return send(reply, isPaid ? 'Payment confirmed' : 'Payment declined', '<p>You can return to the app.</p>');
    });
  }

  // What the processor's own sheet in the app would send it: the secret names the payment.
  server.post<{ Params: { secret: string } }>('/bank/secrets/:secret/confirmed', async ({ params: { secret } }) => {
    decide(backend, Number(secret.split('_')[1]), true);
    return {};
  });
};

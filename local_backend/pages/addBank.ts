import type { FastifyInstance, FastifyReply } from 'fastify';
import type { Backend } from '../Backend';
import { decide } from '../lives/transactions';
import { cardChoice, DEMO_CARDS } from './cardChoice';
import { html, link } from './html';

type ById = { Params: { id: string } };

const send = (reply: FastifyReply, page: string) => reply.type('text/html; charset=utf-8').send(page);

/** Stand-ins for the payment processor and the user's bank. */
export const addBank = (server: FastifyInstance, backend: Backend): void => {
  // A new payment method
  server.get<ById>('/bank/cards/:id', async ({ params: { id } }, reply) => send(reply, cardChoice(id)));
  server.get<ById & { Querystring: { card?: string } }>('/bank/cards/:id/saved', async (request, reply) => {
    const { id } = request.params;
    const card = request.query.card ?? '';
    const intent = backend.world.methodIntents.get(Number(id));
    const method = DEMO_CARDS[card]?.method;
    if (!intent || !method) return send(reply, html('This page has expired', ''));
    intent.method = method;
    // One processor reports by a message instead of an address.
    const message = JSON.stringify({ code: 'GW00', request_id: id, profile_id: `demo-${id}`, brand: method.name });
    const script = `<script>window.postMessage(${JSON.stringify(message)}, '*')</script>`;
    return send(reply, html('Card saved', `<p>You can return to the app.</p>${script}`));
  });

  // A payment that waits for the user
  server.get<ById>('/bank/payments/:id', async ({ params: { id } }, reply) => {
    const { totalAmount = 0, currencyId = 0 } = backend.world.transactions.get(Number(id))?.record ?? {};
    const amount = `${totalAmount.toFixed(2)} ${backend.world.currencies[currencyId]?.code ?? ''}`;
    const choices = [
      link(`/bank/payments/${id}/confirmed`, 'Confirm'),
      link(`/bank/payments/${id}/declined`, 'Decline', true),
    ];
    return send(reply, html('Confirm your payment', `<p>Charge Demo asks for ${amount}.</p>${choices.join('')}`));
  });
  for (const [answer, isPaid] of Object.entries({ confirmed: true, declined: false })) {
    server.get<ById>(`/bank/payments/:id/${answer}`, async ({ params: { id } }, reply) => {
      decide(backend, Number(id), isPaid);
      return send(reply, html(isPaid ? 'Payment confirmed' : 'Payment declined', '<p>You can return to the app.</p>'));
    });
  }

  // What the processor's own sheet in the app would send it: the secret names the payment.
  server.post<{ Params: { secret: string } }>('/bank/secrets/:secret/confirmed', async ({ params: { secret } }) => {
    decide(backend, Number(secret.split('_')[1]), true);
    return {};
  });

  // The operator's own page for topping up, which ends at the address that it was given.
  server.get<{ Querystring: { returnUrl?: string } }>('/bank/top-up', async ({ query: { returnUrl = '/' } }, reply) =>
    send(reply, html('Top up', `<p>Pay at the counter of your bank.</p>${link(returnUrl, 'Back to the app')}`)),
  );
  server.get('/bank/top-up/done', async (_, reply) => send(reply, html('Thank you', '')));
};

import type { FastifyInstance } from 'fastify';
import type { PaymentMethod } from '@/backend_client';
import type { Backend } from '../Backend';
import { book } from '../lives/book';
import { payDebts } from '../lives/settle';
import { decide } from '../lives/transactions';
import { changeBalance } from '../lives/wallet';
import { found } from '../world/find';
import { operatorOfUser } from '../world/operatorOf';
import { cardChoice, DEMO_CARDS } from './cardChoice';
import { html, link, sendPage } from './html';

type ById = { Params: { id: string } };
type Account = { Params: { secret: string }; Body: { iban: string } };
type TopUp = { Querystring: { returnUrl?: string; account?: string } };

const CLOSED_ACCOUNT = '3001';
const EXTERNAL_AMOUNT = 15;
/** The payment's number: "pi_7_secret_demo" → 7. */
const numberIn = (secret: string) => Number(secret.split('_')[1]);
const SEPA_MANDATE: Partial<PaymentMethod> = {
  methodType: 'bank_transfer',
  bankTransferType: 'sepa',
  cardNetwork: 'unknown',
  expirationMonth: null,
  expirationYear: null,
};

/** Stand-ins for the payment processor and the user's bank. */
export const addBank = (server: FastifyInstance, backend: Backend): void => {
  server.get('/bank', async (_, reply) => sendPage(reply, html('Demo Bank', '<p>No money moves here.</p>')));

  // A new payment method
  server.get<ById>('/bank/cards/:id', async ({ params: { id } }, reply) => sendPage(reply, cardChoice(id)));
  server.get<ById & { Querystring: { card?: string } }>('/bank/cards/:id/saved', async (request, reply) => {
    const { id } = request.params;
    const card = request.query.card ?? '';
    const intent = backend.world.methodIntents.get(Number(id));
    const method = DEMO_CARDS[card]?.method;
    if (!intent || !method) return sendPage(reply, html('This page has expired', ''));
    intent.method = method;
    // One processor reports by a message, where others lead to an address.
    const message = JSON.stringify({ code: 'GW00', request_id: id, profile_id: `demo-${id}`, brand: method.name });
    // Waits for the script that a phone puts into a page once it has loaded.
    const script = `<script>onload = () => setTimeout(() => parent.postMessage(${JSON.stringify(message)}, '*'), 300)</script>`;
    return sendPage(reply, html('Card saved', `<p>You can return to the app.</p>${script}`));
  });

  // A payment that waits for the user
  server.get<ById>('/bank/payments/:id', async ({ params: { id } }, reply) => {
    const { totalAmount = 0, currencyId = 0 } = backend.world.transactions.get(Number(id))?.record ?? {};
    const amount = `${totalAmount.toFixed(2)} ${backend.world.currencies[currencyId]?.code ?? ''}`;
    const choices = [
      link(`/bank/payments/${id}/confirmed`, 'Confirm'),
      link(`/bank/payments/${id}/declined`, 'Decline', true),
    ];
    return sendPage(reply, html('Confirm your payment', `<p>Charge Demo asks for ${amount}.</p>${choices.join('')}`));
  });
  for (const [answer, isPaid] of Object.entries({ confirmed: true, declined: false })) {
    server.get<ById>(`/bank/payments/:id/${answer}`, async ({ params: { id } }, reply) => {
      decide(backend, Number(id), isPaid);
      return sendPage(
        reply,
        html(isPaid ? 'Payment confirmed' : 'Payment declined', '<p>You can return to the app.</p>'),
      );
    });
  }

  // What the processor's own sheet would send: the secret names the payment or the mandate.
  server.post<Account>('/bank/secrets/:secret/account', async ({ params, body }, reply) => {
    const id = numberIn(params.secret);
    const lastDigits = body.iban.replaceAll(' ', '').slice(-4);
    if (lastDigits === CLOSED_ACCOUNT) return reply.status(402).send({ message: 'This account is closed.' });
    const intent = backend.world.methodIntents.get(id);
    if (intent) intent.method = { ...SEPA_MANDATE, name: `SEPA ${lastDigits}` };
    else decide(backend, id, true);
    return {};
  });

  server.get<Pick<Account, 'Params'>>('/bank/secrets/:secret', async ({ params }) => {
    const status = backend.world.transactions.get(numberIn(params.secret))?.record.status;
    return { isPaid: status === 'finalized' || status === 'authorized' };
  });

  // The operator's own page for topping up, which ends at the address that it was given.
  server.get<TopUp>('/bank/top-up', async ({ query: { returnUrl = '/', account = '' } }, reply) => {
    const paying = `/bank/top-up/paid?${new URLSearchParams({ returnUrl, account })}`;
    return sendPage(
      reply,
      html('Top up', link(paying, `Pay ${EXTERNAL_AMOUNT}`) + link(returnUrl, 'Back to the app', true)),
    );
  });
  server.get<TopUp>('/bank/top-up/paid', async ({ query: { returnUrl = '/', account } }, reply) => {
    const user = found(backend.world.users.get(Number(account)));
    book(backend, user, { purpose: 'top-up', amount: EXTERNAL_AMOUNT, method: 'external', outcome: 'paid' });
    const { currencyId } = operatorOfUser(backend.world, user);
    const reason = 'Paid on the operator’s page.';
    changeBalance(backend, user, { amount: EXTERNAL_AMOUNT, currencyId }, { note: 'Top-up', reason });
    payDebts(backend, user);
    return reply.redirect(returnUrl);
  });
  server.get('/bank/top-up/done', async (_, reply) => sendPage(reply, html('Thank you', '')));
};

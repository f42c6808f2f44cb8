import { api } from '@/app/cache/api';
import type { Translate } from '@/app/localisation/texts';
import type { SessionPayment } from '@/backend_client';
import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { setOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { PaymentProcessorService } from '@/features/payments/data/processor/PaymentProcessorService';
import type { ProcessorType } from '@/features/payments/data/processor/processorRules';
import type { ToConfirm } from '@/features/payments/data/processor/transactionRules';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { eventually } from '../../../../../test/eventually';
import { openApp, type TestApp } from '../../../../../test/openApp';
import { tryFaults } from '../../../../../test/tryFaults';
import { type AskWallet, payByCardOrWallet } from './payByCardOrWallet';
import { settleEarlier } from './settleEarlier';

const { getSession, getFullSession, updateSession } = SessionEndpoints.endpoints;
const PENDING = '30914';
const PARTLY_PAID = '30915';
const [CARD, CARD_THAT_ASKS, DECLINED_CARD] = [281, 282, 283];

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  app.store.dispatch(api.util.resetApiState());
  await app.holdToken('paula@charge.demo');
  await Promise.all([getSession, getFullSession].map((read) => app.store.dispatch(read.initiate(PARTLY_PAID))));
});
afterAll(() => app.close());

const t = ((key: string) => key) as Translate;
const pay = (
  paymentMethodId: SessionPayment['paymentMethodId'],
  type?: ProcessorType,
  askWallet: AskWallet = async () => undefined,
) => {
  const askBank = async ({ scaMeta }: ToConfirm) => {
    await PaymentProcessorService.handleSCATransaction(type, scaMeta);
    return true;
  };
  return app.store.dispatch(
    payByCardOrWallet({ sessionId: PARTLY_PAID, paymentMethodId, type }, { askWallet, askBank, t }),
  );
};
const shown = () => [getSession, getFullSession].map(({ select }) => select(PARTLY_PAID)(app.store.getState()).data);
const timesPaid = async () => (await app.control.books()).filter(({ outcome }) => outcome === 'paid').length;
const answerBank = (id: number | string | undefined, answer: string) =>
  fetch(`${app.url}/bank/payments/${id}/${answer}`);

tryFaults('paying by card', () => app, {
  request: { verb: 'POST', path: '/app/session/{id}/pay' },
  refusals: [422, 500],
  press: () => pay(CARD),
  isSaidDone: (verdicts) => {
    const isThanked = verdicts.every((verdict) => verdict?.isPaid);
    expect(shown().map((session) => session?.paymentStatus === 'paid')).toEqual([isThanked, isThanked]);
    return isThanked;
  },
  timesDone: timesPaid,
});

for (const [name, paymentMethodId] of [
  ['a card', CARD_THAT_ASKS],
  ['the balance', null],
] as const) {
  tryFaults(`changing the method to ${name}`, () => app, {
    request: { verb: 'PATCH', path: '/app/session/{id}' },
    refusals: [403, 407],
    press: () => app.store.dispatch(updateSession.initiate({ sessionId: PENDING, paymentMethodId })),
    isSaidDone: (results) => results.some(({ data }) => data),
    timesDone: async () =>
      Number(
        (await app.sdk.sessions().getSessionBySessionId({ session_id: PENDING })).session.paymentMethodId ===
          paymentMethodId,
      ),
  });
}

test('a change to the session’s own method counts as failed if it never reached the backend', async () => {
  const change = () =>
    app.store.dispatch(updateSession.initiate({ sessionId: PARTLY_PAID, paymentMethodId: DECLINED_CARD }));
  await change();
  await app.store.dispatch(getSession.initiate(PARTLY_PAID, { forceRefetch: true }));
  await app.control.intervene({ verb: 'PATCH', path: '/app/session/{id}', loseAnswer: true, status: 500 });
  expect((await change()).error).toBeDefined();
});

describe('where the bank asks in the processor’s sheet', () => {
  beforeEach(() => app.control.changeOperator('DE', { payments: { paymentProcessor: { type: 'Stripe' } } }));
  const inSheet = (act: (id: string | undefined) => Promise<unknown>, code?: string) =>
    jest.spyOn(paymentSheet, 'authenticate').mockImplementationOnce(async (secret) => {
      await act(secret.split('_')[1]);
      return code ? { error: { code, message: code } } : {};
    });

  test.each([
    { what: 'confirmed', answer: 'confirmed', isPaid: true, waits: false },
    { what: 'declined', answer: 'declined', code: 'Failed', isPaid: false, waits: false },
    { what: 'closed half-way', answer: '', code: 'Canceled', isPaid: false, waits: true },
    { what: 'closed after the bank has paid', answer: 'confirmed', code: 'Canceled', isPaid: true, waits: false },
  ])('$what', async ({ answer, code, isPaid, waits }) => {
    inSheet(async (id) => answer && answerBank(id, answer), code);
    const verdict = await pay(CARD_THAT_ASKS, 'Stripe');
    expect([Boolean(verdict?.isPaid), await timesPaid()]).toEqual([isPaid, Number(isPaid)]);
    expect(shown().map((session) => Boolean(session?.scaPendingTransaction))).toEqual([waits, waits]);
  });

  test('a payment that was confirmed while the phone closed the app isn’t made once more', async () => {
    app.store.dispatch(setOperatorCountry('DE'));
    inSheet(() => new Promise(() => {}));
    void pay(CARD_THAT_ASKS, 'Stripe');
    await eventually(() => expect(shown()[0]?.scaPendingTransaction).toBeTruthy());
    await answerBank(shown()[0]?.scaPendingTransaction?.id, 'confirmed');
    expect(await app.store.dispatch(settleEarlier(PARTLY_PAID, t))).toEqual({ isPaid: true });
    expect(shown().map((session) => session?.paymentStatus)).toEqual(['paid', 'paid']);
  });

  test('a good payment stays one when only the read after it fails', async () => {
    inSheet(async (id) => {
      await answerBank(id, 'confirmed');
      await app.control.intervene({ verb: 'GET', path: '/app/session/{id}', status: 500 });
    });
    expect(await pay(CARD_THAT_ASKS, 'Stripe')).toEqual({ isPaid: true });
  });

  test('a good payment isn’t asked for again while the backend has yet to hear of it, nor at the next start', async () => {
    inSheet(async () => {});
    expect(await pay(CARD_THAT_ASKS, 'Stripe')).toEqual({ isPaid: true });
    const read = async () => {
      app.store.dispatch(api.util.resetApiState());
      return (await app.store.dispatch(getSession.initiate(PARTLY_PAID))).data;
    };
    const [before] = shown();
    expect([before, await read()]).toMatchObject(Array(2).fill({ paymentStatus: 'paid', scaPendingTransaction: null }));

    const owed = { paymentStatus: 'partially_paid', scaPendingTransaction: {} };
    const anHourLater = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
    const unheard = await read();
    anHourLater.mockRestore();
    expect(unheard).toMatchObject(owed);
    app.store.dispatch(AuthenticationService.resetAppState());
    await app.holdToken('paula@charge.demo');
    expect(await read()).toMatchObject(owed);
  });
});

test('a payment that failed is told, also where the backend writes nothing as an empty list', async () => {
  const [session] = shown();
  const body = { session: { ...session, scaPendingTransaction: [] } };
  await app.control.intervene({ verb: 'POST', path: '/app/session/{id}/pay', status: 500 });
  await app.control.intervene({ verb: 'GET', path: '/app/session/{id}', status: 200, body, times: 10_000 });
  expect(await pay(CARD)).toMatchObject({ isPaid: false });
});

test('nobody is thanked while the bank waits, or when the wallet did not open', async () => {
  expect([await pay(CARD_THAT_ASKS), await pay('wallet')]).toEqual([undefined, undefined]);
});

test('a declined card is told in the backend’s words', async () => {
  expect(await pay(DECLINED_CARD)).toEqual({ isPaid: false, reason: 'Your card was declined.' });
});

test('of two payments that were begun only the later can be confirmed, and then the method stays', async () => {
  await pay(CARD_THAT_ASKS);
  const first = shown()[0]?.scaPendingTransaction?.id;
  await pay('wallet');
  for (const id of [first, shown()[0]?.scaPendingTransaction?.id]) await answerBank(id, 'confirmed');
  expect(await app.control.books()).toMatchObject([{ outcome: 'declined' }, { outcome: 'paid', method: 'wallet' }]);
  const { error } = await app.store.dispatch(updateSession.initiate({ sessionId: PARTLY_PAID, paymentMethodId: CARD }));
  expect(error).toBeDefined();
});

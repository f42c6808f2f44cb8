import { answerOf } from '@/app/cache/answerOf';
import { Storage } from '@/app/storage/Storage';
import type { ErrorBody } from '@/backend_client';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';
import { setOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { selectPurchase } from '../paymentSlice';
import { buyPackage, noteTransfer } from './buyPackage';
import { cancelPurchase, readPayment } from './cancelPurchase';
import { offerPayment, payByDebit } from './confirmPurchase';
import { purchaseRecord } from './purchaseRecord';
import { TopUpEndpoints } from './TopUpEndpoints';

const { createTopUpPurchase, getTopUpScaTransaction } = TopUpEndpoints.endpoints;
const { getProfile } = ProfileEndpoints.endpoints;
const [VISA, MASTERCARD] = [201, 202];
const PACKAGE = 1;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  app.store.dispatch(AuthenticationService.resetAppState());
  // Also clears what is kept for users who come back.
  Storage.clearAllKeys();
  await app.control.reset();
  await app.holdToken();
});
afterAll(() => app.close());

const HERE = { isHere: () => true };
const buy = (paymentMethodId: number, { dispatch } = app.store) =>
  dispatch(buyPackage({ id: PACKAGE, price: 10 }, { paymentMethodId, enableAutoTopUp: false }, HERE));
const confirm = (transactionId: unknown) => fetch(`${app.url}/bank/payments/${Number(transactionId)}/confirmed`);
const topUps = async () =>
  (await app.control.books()).filter(({ purpose }) => purpose === 'top-up').map(({ outcome }) => outcome);
const purchase = () => selectPurchase(app.store.getState());

const CANCELLING = { verb: 'PATCH', path: '/app/payment-transactions/{id}/cancel-sca' } as const;
const READING = { verb: 'GET', path: '/app/payment-transactions/{id}' } as const;
/** Makes the purchase look as if it had reached its stage so long ago. */
const makeOlder = (minutes: number) => {
  const current = purchase();
  if (current) app.store.dispatch(purchaseRecord.move(current, { at: Date.now() - minutes * 60_000 }));
};
const signInAgain = async () => {
  app.store.dispatch(AuthenticationService.resetAppState());
  await app.holdToken();
  await app.store.dispatch(getProfile.initiate());
};
/** The processor debits the account, and its answer is lost. */
const debitUnheard = async () => {
  await app.control.changeOperator('DE', { payments: { paymentProcessor: { type: 'Stripe' } } });
  app.store.dispatch(setOperatorCountry('DE'));
  const payload = { paymentMethodId: 'bank_transfer', bankTransferType: 'sepa', enableAutoTopUp: false } as const;
  const account = { iban: 'DE89370400440532013000', billingDetails: { name: 'Anna', email: 'anna@charge.demo' } };
  let secret = '';
  const askAccount = (reference: string) => void (secret = reference);
  await app.store.dispatch(buyPackage({ id: PACKAGE, price: 10 }, payload, { ...HERE, askAccount }));
  await paymentSheet.payByDebit(secret, account);
  const unheard = jest.spyOn(paymentSheet, 'payByDebit').mockReturnValueOnce(new Promise(() => {}));
  void app.store.dispatch(payByDebit(secret, account));
  unheard.mockRestore();
};

test.each<[string, (transactionId: number) => Promise<unknown>]>([
  ['the backend has only taken note of its cancelling', () => app.control.intervene({ ...CANCELLING, status: 200 })],
  [
    'the backend refuses to tell of it',
    async () => {
      await app.control.intervene({ ...CANCELLING, status: 429 });
      await app.control.intervene({ ...READING, status: 429 });
    },
  ],
  [
    'an older answer about it comes late',
    async (id) => {
      const body = await app.sdk.payment().getPaymentTransactionByPaymentTransactionId({ paymentTransactionId: id });
      const reading = await app.control.hold({ ...READING, status: 200, body });
      void app.store.dispatch(readPayment(id));
      await reading.reached();
      await confirm(id);
      setTimeout(() => void reading.letGo(), 100);
    },
  ],
  [
    'a message has led to another one meanwhile',
    async () => {
      const payload = { paymentMethodId: MASTERCARD, enableAutoTopUp: false };
      const { error } = await app.store.dispatch(createTopUpPurchase.initiate({ topUpId: PACKAGE, payload }));
      const { transactionId }: ErrorBody = answerOf(error).body;
      await app.store.dispatch(offerPayment(Number(transactionId), HERE.isHere));
      await app.store.dispatch(cancelPurchase());
    },
  ],
  [
    'the bank takes 16 minutes',
    async (id) => {
      makeOlder(16);
      await confirm(id);
    },
  ],
  ['its user signs out and in again', signInAgain],
  [
    'an account was debited in its stead, and the app was closed before it knew',
    async () => {
      await debitUnheard();
      makeOlder(3 * 24 * 60);
    },
  ],
  [
    'an account was debited in its stead, whose user signed out and in again before the app knew',
    async () => {
      await debitUnheard();
      await signInAgain();
    },
  ],
  [
    'a transfer was made at the bank in its stead, whose last page never came',
    async () => {
      const payload = { paymentMethodId: 'bank_transfer', bankTransferType: 'pse', enableAutoTopUp: false } as const;
      await app.store.dispatch(buyPackage({ id: PACKAGE, price: 10 }, payload, HERE));
      await app.store.dispatch(noteTransfer(PACKAGE));
      const { data } = await app.store.dispatch(createTopUpPurchase.initiate({ topUpId: PACKAGE, payload }));
      await fetch(String(data?.paymentSuccessUrl));
      makeOlder(20);
    },
  ],
])('a purchase that waits for the bank isn’t paid beside the next one when %s', async (_, meanwhile) => {
  await app.store.dispatch(getProfile.initiate());
  await buy(MASTERCARD);
  const id = Number(purchase()?.transactionId);
  await meanwhile(id);
  await buy(VISA);
  await confirm(id);
  expect((await topUps()).filter((outcome) => outcome === 'paid')).toHaveLength(1);
});

test.each<[string, (otherTab: TestApp['store']) => TestApp['store'] | Promise<TestApp['store']>]>([
  ['after its user has signed out and in again', async () => signInAgain().then(() => app.store)],
  ['in another tab of the browser', (tab) => tab],
  [
    'three minutes later, once the app was closed',
    () => {
      makeOlder(3);
      return app.restart();
    },
  ],
])('a purchase whose answer was lost isn’t made again %s', async (_, goOn) => {
  await app.store.dispatch(getProfile.initiate());
  const tab = app.restart();
  await tab.dispatch(getProfile.initiate());
  tab.dispatch(purchaseRecord.move(tab.dispatch(purchaseRecord.begin({ stage: 'sending' })), { stage: 'bought' }));

  await app.control.intervene({ verb: 'POST', path: '/app/top-up/{id}/purchase', status: 504 });
  expect(await buy(VISA)).toBe('unknown');
  const payload = { paymentMethodId: VISA, enableAutoTopUp: false };
  await app.sdk.topUps().createTopUpPurchase({ top_up_id: PACKAGE, payload });
  expect(await buy(VISA, await goOn(tab))).toBe('bought');
  expect(await topUps()).toEqual(['paid']);
});

test('a purchase without an answer is still known after a session was paid on the bank’s page', async () => {
  await app.control.intervene({ verb: 'POST', path: '/app/top-up/{id}/purchase', status: 504 });
  expect(await buy(VISA)).toBe('unknown');
  const payload = { paymentMethodId: VISA, enableAutoTopUp: false };
  await app.sdk.topUps().createTopUpPurchase({ top_up_id: PACKAGE, payload });

  await app.control.changeSession('30001', { paymentStatus: 'failed', amountDue: 5 });
  const payment = { session_id: '30001', payload: { paymentMethodId: MASTERCARD } };
  const { session } = await app.sdk.sessions().createSessionPay(payment);
  const id = Number(session.scaPendingTransaction?.id);
  await confirm(id);
  // Reads the payment, as the bank's page does.
  const { data } = await app.store.dispatch(getTopUpScaTransaction.initiate(id, { forceRefetch: true }));
  expect(data?.status).toBe('finalized');

  expect(await buy(VISA)).toBe('bought');
  expect(await topUps()).toEqual(['paid']);
});

test('a purchase that is cancelled after the bank’s yes is told as bought', async () => {
  expect(await buy(MASTERCARD)).toBe('offered');
  await confirm(purchase()?.transactionId);
  await app.store.dispatch(cancelPurchase());
  expect(purchase()).toMatchObject({ stage: 'bought', isNews: true });
  expect(await topUps()).toEqual(['paid']);
});

test('a debit that no processor can be asked about any more hinders no other purchase', async () => {
  app.store.dispatch(purchaseRecord.begin({ stage: 'offered', secret: 'of a processor that was given up' }));
  const sheet = jest.spyOn(paymentSheet, 'isPaid').mockRejectedValue(new Error('It was never started'));
  expect(await buy(VISA)).toBe('bought');
  sheet.mockRestore();
});

test('a debit for which the backend names no payment isn’t told as bought', async () => {
  await app.control.intervene({ verb: 'POST', path: '/app/top-up/{id}/purchase', status: 200, body: {} });
  const payload = { paymentMethodId: 'bank_transfer', bankTransferType: 'sepa', enableAutoTopUp: false } as const;
  await app.store.dispatch(buyPackage({ id: PACKAGE, price: 10 }, payload, HERE));
  expect(purchase()).toBeNull();
});

test('a purchase is given up if the bank’s answer can’t be read, and its user may press again', async () => {
  await app.control.intervene({ verb: 'GET', path: '/app/payment-transactions/{id}', status: 500, times: 2 });
  expect(await buy(MASTERCARD)).toBeUndefined();
  expect(purchase()).toMatchObject({ stage: 'unknown', isNews: true });
  expect(await topUps()).toEqual(['declined']);
});

test('a purchase that was confirmed while the app was closed isn’t made again, whatever is chosen then', async () => {
  expect(await buy(MASTERCARD)).toBe('offered');
  await confirm(purchase()?.transactionId);
  expect(await buy(VISA, app.restart())).toBe('bought');
  expect(await topUps()).toEqual(['paid']);
});

test('nothing is bought for the next user when one leaves while their earlier purchase is looked for', async () => {
  expect(await buy(MASTERCARD)).toBe('offered');
  const cancelling = await app.control.hold({ verb: 'PATCH', path: '/app/payment-transactions/{id}/cancel-sca' });
  const again = buy(VISA);
  await cancelling.reached();
  app.store.dispatch(AuthenticationService.resetAppState());
  await app.holdToken();
  await cancelling.letGo();
  expect(await again).toBeUndefined();
  expect(await topUps()).not.toContain('paid');
});

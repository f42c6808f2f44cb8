import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { selectPurchase } from '../paymentSlice';
import { buyPackage } from './buyPackage';
import { cancelPurchase } from './cancelPurchase';
import { TopUpEndpoints } from './TopUpEndpoints';

const { getTopUpScaTransaction } = TopUpEndpoints.endpoints;
const [VISA, MASTERCARD] = [201, 202];
const PACKAGE = 1;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  app.store.dispatch(AuthenticationService.resetAppState());
  await app.control.reset();
  await app.holdToken();
});
afterAll(() => app.close());

const buy = (paymentMethodId: number, { dispatch } = app.store) =>
  dispatch(buyPackage(PACKAGE, { paymentMethodId, enableAutoTopUp: false }, { isHere: () => true }));
const confirm = (transactionId: unknown) => fetch(`${app.url}/bank/payments/${Number(transactionId)}/confirmed`);
const topUps = async () =>
  (await app.control.books()).filter(({ purpose }) => purpose === 'top-up').map(({ outcome }) => outcome);
const purchase = () => selectPurchase(app.store.getState());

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
  // As the bank's page does for each payment.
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

test('a purchase whose bank can’t be heard is given up, and its user may press again', async () => {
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

/*
 * Checks that a payment known only by its id reaches the modal even when the answer to reading it
 * gets lost. A purchase is first made so that the server has such a payment, then its record is
 * moved to `null`, and the hook gets nothing but the id.
 */
import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook, until } from '../../../../../test/runHook';
import { selectPurchase } from '../../data/paymentSlice';
import { buyPackage } from '../../data/wallet/buyPackage';
import { purchaseRecord } from '../../data/wallet/purchaseRecord';
import { useTopUpScaModalActions } from './useTopUpScaModalActions';

// None of the toast functions exist in this mock, so a toast shown through it would throw.
jest.mock('@/design_system', () => ({ useToast: () => ({}) }));
jest.mock('@react-navigation/core', () => ({ useIsFocused: () => true }));
/**
 * Jest lifts `jest.mock` above the imports and lets a factory refer to outer variables only if
 * their names start with `mock`. One shared object also keeps its identity between renders.
 */
const mockNavigation = { addListener: () => () => {}, isFocused: () => true };
jest.mock('@/app/routes/useAppNavigation', () => ({ useAppNavigation: () => mockNavigation }));

const [BANK_ASKS, PACKAGE] = [202, 1];

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
afterAll(() => app.close());

test('a payment that waits for the user’s word is offered once the woken phone has its network', async () => {
  const payment = { paymentMethodId: BANK_ASKS, enableAutoTopUp: false };
  await app.store.dispatch(buyPackage({ id: PACKAGE, price: 10 }, payment, { isHere: () => true }));
  const purchase = selectPurchase(app.store.getState());
  const scaTransactionId = purchase?.transactionId;
  // As if the package had been bought on another phone.
  if (purchase) app.store.dispatch(purchaseRecord.move(purchase, null));
  // With this answer lost, the transaction can turn up only if it is read again.
  await app.control.intervene({ verb: 'GET', path: '/app/payment-transactions/{id}', loseAnswer: true });
  const hook = await runHook(app, () => useTopUpScaModalActions({ scaTransactionId }));
  await until(() => hook.current.scaTransaction);
  expect(hook.current.scaTransaction?.id).toBe(scaTransactionId);
  hook.unmount();
});

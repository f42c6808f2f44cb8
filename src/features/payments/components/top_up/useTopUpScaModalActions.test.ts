import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook, until } from '../../../../../test/runHook';
import { buyPackage } from '../../data/wallet/buyPackage';
import { useTopUpScaModalActions } from './useTopUpScaModalActions';

jest.mock('@/design_system', () => ({ useToast: () => ({}) }));
jest.mock('@/app/routes/useAppNavigation', () => ({ useAppNavigation: () => ({ addListener: () => () => {} }) }));
jest.mock('@/app/routes/useLeave', () => ({ useLeave: () => () => {} }));

const [BANK_ASKS, PACKAGE] = [202, 1];

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
afterAll(() => app.close());

test('a payment that waits for the user’s word is offered once the woken phone has its network', async () => {
  const payment = { paymentMethodId: BANK_ASKS, enableAutoTopUp: false };
  const purchase = await app.store.dispatch(buyPackage(PACKAGE, payment));
  if (purchase.kind !== 'waiting') throw new Error(`The purchase is ${purchase.kind}`);
  const scaTransactionId = purchase.transactionId;
  await app.control.intervene({ verb: 'GET', path: '/app/payment-transactions/{id}', loseAnswer: true });
  const hook = await runHook(app, () => useTopUpScaModalActions({ scaTransactionId }));
  await until(() => hook.current.scaTransaction);
  expect(hook.current.scaTransaction?.id).toBe(scaTransactionId);
  hook.unmount();
});

import { act } from 'react-test-renderer';

import type { SubscriptionPlan, UserSubscription } from '@/backend_client';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { PaymentsEndpoints } from '@/features/payments/data/methods/PaymentsEndpoints';
import { openPayments } from '@/features/payments/data/wallet/openPayments';
import { showAlert } from '@/platform/dialogs/showAlert';

import { DEMO_EMAILS } from '../../../../../local_backend/seeds/drivers';
import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import {
  selectUserSubscription,
  SubscriptionsEndpoints,
  updateUserSubscription,
} from '../../data/SubscriptionsEndpoints';
import { useActionSteps } from './useActionSteps';
import { useSubscriptionActions } from './useSubscriptionActions';

const mockTell = jest.fn();
jest.mock('@/platform/dialogs/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('@/app/routes/useAppNavigation', () => {
  const navigation = { addListener: () => () => {}, isFocused: () => true };
  return { useAppNavigation: () => navigation };
});
jest.mock('@/design_system', () => ({
  useTheme: () => ({}),
  useToast: () => ({ showToast: mockTell, showErrorToast: () => {} }),
}));
jest.mock('expo-constants', () => ({}));
jest.mock('@/platform/haptics/triggerFeedback', () => ({ triggerFeedback: () => {} }));

const { getSubscriptionPlans, getSubscriptionSettings } = SubscriptionsEndpoints.endpoints;

let app: TestApp;
let plans: SubscriptionPlan[];
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
  app.store.dispatch(setIsAuthenticated(true));
  await app.store.dispatch(SettingsEndpoints.endpoints.getSettings.initiate(undefined));
  await app.store.dispatch(PaymentsEndpoints.endpoints.getPaymentMethods.initiate());
  plans = await app.store.dispatch(getSubscriptionPlans.initiate()).unwrap();
});
afterAll(() => app.close());

const owe = (amount: number) => {
  const plan = plans.find(({ type }) => type === 'post-paid');
  if (!plan) throw new Error('No plan that is paid afterwards');
  const part = { total: amount, paid: 0, due: amount };
  const fees = { totalAmount: part, baseFeeAmount: part, personalChargePointFeeAmount: part, chargingFeeAmount: part };
  return app.control.changeUser(DEMO_EMAILS[0], { subscription: { plan, status: 'active', fees } });
};

test.each([
  ['still waits for money is begun again', { isPaid: false }, 1],
  ['has been paid while the user was asked is not', { isPaid: true }, 0],
  ['has been paid unheard is not, even if it is no longer sold', { isPaid: true, isUnheard: true }, 0],
])('a plan that %s', async (_, { isPaid, isUnheard }: { isPaid: boolean; isUnheard?: boolean }, activations) => {
  const { dispatch } = app.store;
  const plan = plans.find(({ type, price }) => type === 'pre-paid' && price);
  if (!plan) throw new Error('No plan that is paid in advance');
  const unpaid: UserSubscription = { plan, status: 'suspended', hasFailedPayment: true };
  await app.control.changeUser(DEMO_EMAILS[0], { subscription: unpaid });
  await dispatch(getSubscriptionSettings.initiate(undefined, { forceRefetch: true }));
  if (isUnheard) await app.control.changeOperator('DE', { plans: [] });
  await dispatch(getSubscriptionPlans.initiate(undefined, { forceRefetch: true }));
  await app.control.forgetRequests();

  const screen = await runHook(app, () => useSubscriptionActions({ onCloseModal: () => {} }));
  await act(async () => {
    const paying = screen.current.payFailedPayment({});
    if (isPaid) {
      const paid = { status: 'active', hasFailedPayment: false } as const;
      await app.control.changeUser(DEMO_EMAILS[0], { subscription: paid });
      if (!isUnheard)
        dispatch(updateUserSubscription({ ...selectUserSubscription(app.store.getState()), ...unpaid, ...paid }));
    }
    jest.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.();
    await paying;
  });
  expect(await app.control.requests('POST', '/app/subscriptions/activate')).toHaveLength(activations);
  screen.unmount();
});

test.each([
  ['waits for another press once more is due', 20, false, 0],
  ['goes out where what is due can’t be read', 20, true, 1],
  ['goes out where as much is due as was named', 12, false, 1],
])('a cancellation %s', async (_, due, isUnread, cancellations) => {
  const { dispatch } = app.store;
  await owe(12);
  await dispatch(getSubscriptionSettings.initiate(undefined, { forceRefetch: true }));
  await app.control.forgetRequests();

  const screen = await runHook(app, () => useSubscriptionActions({ onCloseModal: () => {} }));
  const seen = selectUserSubscription(app.store.getState());
  // From here on the hook changes by itself, with the backend's answers.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await owe(due);
  if (isUnread) await app.control.intervene({ verb: 'GET', path: '/app/settings/subscriptions', status: 500 });
  if (seen) await screen.current.cancelSubscription(seen);
  expect(await app.control.requests('PATCH', '/app/subscriptions/cancel')).toHaveLength(cancellations);
  if (cancellations === 0) expect(mockTell.mock.lastCall).toContainEqual(expect.stringMatching(/^Amount due: 20/));
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  screen.unmount();
});

test.each([
  ['is known while that is still due', 12, 'bought'],
  ['doesn’t pass for one of the next debt', 0, 'over'],
])('a payment of what was due %s', async (_, due, end) => {
  const { dispatch } = app.store;
  const steps = await runHook(app, useActionSteps);
  dispatch(openPayments.keep('plan', { transactionId: 7 }));
  await owe(due);
  const transaction = { id: 7, status: 'finalized' };
  const path = '/app/payment-transactions/7';
  await app.control.intervene({ verb: 'PATCH', path: `${path}/cancel-sca`, status: 200, body: transaction });
  await app.control.intervene({ verb: 'GET', path, status: 200, body: transaction });
  await act(async () => {
    await steps.current.readSettings();
    expect(await steps.current.settleDue()).toBe(end);
  });
  steps.unmount();
});

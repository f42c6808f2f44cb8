/*
 * Runs `useAutoTopUp` against a real store to check that `confirm` closes the confirmation when no
 * payment method is left. The order counts: the reads finish, a package is chosen, the methods are
 * emptied, and only then is it confirmed.
 */
import { act } from 'react';

import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook, until } from '../../../../../test/runHook';
import { PaymentsEndpoints } from '../../data/methods/PaymentsEndpoints';
import { useTopUpScaModalActions } from '../top_up/useTopUpScaModalActions';
import { useAutoTopUp } from './useAutoTopUp';

jest.mock('@/design_system', () => ({ useToast: () => ({}) }));
jest.mock('@react-navigation/core', () => ({ useIsFocused: () => true }));
/**
 * Jest lets a mock factory use an outer variable only if its name starts with "mock". One shared
 * object also keeps effects that depend on the navigation from running again on each render.
 */
const mockNavigation = { addListener: () => () => {}, isFocused: () => true };
jest.mock('@/app/routes/useAppNavigation', () => ({ useAppNavigation: () => mockNavigation }));

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
  app.store.dispatch(setIsAuthenticated(true));
});
afterAll(() => app.close());

test('a confirmation closes when the last payment method was deleted on another phone', async () => {
  const hook = await runHook(app, () => useAutoTopUp(undefined, useTopUpScaModalActions()));
  const { getProfile } = ProfileEndpoints.endpoints;
  const { getPaymentMethods } = PaymentsEndpoints.endpoints;
  // Waits for both reads, so that a late answer can't replace the emptied list below.
  await until(() => [getProfile, getPaymentMethods].every(({ select }) => select()(app.store.getState()).data));
  await act(async () => hook.current.choose({ id: 1, price: 10, currencyId: 1 }));
  expect(hook.current.isConfirming).toBe(true);
  await act(
    async () => void app.store.dispatch(PaymentsEndpoints.util.upsertQueryData('getPaymentMethods', undefined, [])),
  );
  await act(async () => hook.current.confirm());
  expect(hook.current.isConfirming).toBe(false);
  hook.unmount();
});

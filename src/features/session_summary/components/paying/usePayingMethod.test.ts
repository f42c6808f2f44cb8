import { act } from 'react-test-renderer';

import type { ChargingSession } from '@/backend_client';
import { setIsAdHoc, setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { setOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook, until } from '../../../../../test/runHook';
import { usePayingMethod } from './usePayingMethod';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

const VISA = 201;
const session = { id: '1', paymentMethodId: VISA, paymentMethodType: 'card', isPersonal: true } as ChargingSession;
const balanceAlone = { strategy: 'minimum_balance', doNotAllowPaymentMethod: true } as const;

test.each([
  ['a driver’s card', {}, false, VISA],
  ['the balance, where that alone may pay', balanceAlone, false, 'balance'],
  ['a guest’s card there too', balanceAlone, true, VISA],
  ['the balance, where the operator has given up its processor', { paymentProcessor: null }, false, 'balance'],
])('what is due for a session is paid by %s', async (_, payments, isGuest, expected) => {
  const { dispatch } = app.store;
  await app.control.reset();
  await app.control.changeOperator('DE', { payments });
  await app.holdToken();
  dispatch(setOperatorCountry('DE'));
  dispatch(setIsAdHoc(isGuest));
  dispatch(setIsAuthenticated(!isGuest));
  const { getPaymentSettings, getSettings } = SettingsEndpoints.endpoints;
  await dispatch(getPaymentSettings.initiate('DE', { forceRefetch: true }));
  await dispatch(getSettings.initiate(undefined, { forceRefetch: true }));

  const hook = await runHook(app, () => usePayingMethod(session, undefined));
  await until(() => hook.current.paymentMethods && (hook.current.paymentId ?? hook.current.isBalance));
  const { paymentId, isBalance } = hook.current;
  expect(isBalance ? 'balance' : paymentId).toBe(expected);
  await act(() => hook.unmount());
});

import { act } from 'react';

import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { updateUserBalance } from '@/features/payments/data/wallet/updateUserBalance';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { openApp, type TestApp } from '../../../test/openApp';
import { runHook } from '../../../test/runHook';
import { useUserBalance } from './useUserBalance';

const { getCurrency, getLocalization, getPriceFieldsFormatter } = SettingsEndpoints.endpoints;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test('a balance shows as soon as it has changed, and leaves with its user', async () => {
  const { dispatch } = app.store;
  await app.holdToken();
  dispatch(setIsAuthenticated(true));
  await Promise.all([
    dispatch(ProfileEndpoints.endpoints.getProfile.initiate()),
    dispatch(getCurrency.initiate()),
    dispatch(getLocalization.initiate()),
    dispatch(getPriceFieldsFormatter.initiate()),
  ]);
  const balance = await runHook(app, useUserBalance);

  act(() => dispatch(updateUserBalance({ balance: 12.5, currency: { id: 1 } })));
  expect(balance.current).toMatchObject({ amount: 12.5, formattedAmount: '12,50\u00a0€', operatorCountry: 'DE' });

  act(() => void dispatch(setIsAuthenticated(false)));
  expect(balance.current).toBeUndefined();
  balance.unmount();
});

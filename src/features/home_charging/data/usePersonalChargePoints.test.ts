import { act } from 'react';

import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

import { openApp } from '../../../../test/openApp';
import { runHook } from '../../../../test/runHook';
import { PersonalChargingEndpoints } from './PersonalChargingEndpoints';
import { usePersonalChargePoints } from './usePersonalChargePoints';

test('the chargers of a user leave with them', async () => {
  const app = await openApp();
  await app.holdToken();
  const { dispatch } = app.store;
  await dispatch(SettingsEndpoints.endpoints.getSettings.initiate(undefined));
  await dispatch(PersonalChargingEndpoints.endpoints.getPersonalChargePoints.initiate());
  dispatch(setIsAuthenticated(true));
  const hook = await runHook(app, () => usePersonalChargePoints());
  expect(hook.current).toMatchObject({ shouldShowPersonalChargingTab: true, data: [{}, {}, {}] });

  await act(async () => void dispatch(setIsAuthenticated(false)));
  expect(hook.current).toMatchObject({ shouldShowPersonalChargingTab: false, data: undefined });
  hook.unmount();
  await app.close();
});

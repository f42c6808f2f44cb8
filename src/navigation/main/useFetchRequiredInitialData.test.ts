import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

import { openApp } from '../../../test/openApp';
import { runHook, until } from '../../../test/runHook';
import { useFetchRequiredInitialData } from './useFetchRequiredInitialData';

test('what prices are written with is read until it is there, and what not every operator has only once', async () => {
  const app = await openApp();
  await app.holdToken();
  app.store.dispatch(setIsAuthenticated(true));
  await app.control.intervene({ verb: 'GET', path: '/app/settings/subscriptions', status: 404, times: 9 });
  for (const path of ['/app/currencies', '/app/price-fields-formatter'])
    await app.control.intervene({ verb: 'GET', path, status: 403 });
  const hook = await runHook(app, useFetchRequiredInitialData);
  const { getCurrency, getPriceFieldsFormatter } = SettingsEndpoints.endpoints;
  await until(() => [getCurrency, getPriceFieldsFormatter].every(({ select }) => select()(app.store.getState()).data));
  expect(await app.control.requests('GET', '/app/currencies')).toHaveLength(2);
  expect(await app.control.requests('GET', '/app/settings/subscriptions')).toHaveLength(1);
  hook.unmount();
  await app.close();
});

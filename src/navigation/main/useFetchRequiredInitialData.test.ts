import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

import { openApp } from '../../../test/openApp';
import { runHook, until } from '../../../test/runHook';
import { useFetchRequiredInitialData } from './useFetchRequiredInitialData';

test('what prices are written with is read until it is there', async () => {
  const app = await openApp();
  for (const path of ['/app/currencies', '/app/price-fields-formatter'])
    await app.control.intervene({ verb: 'GET', path, status: 500 });
  const hook = await runHook(app, useFetchRequiredInitialData);
  const { getCurrency, getPriceFieldsFormatter } = SettingsEndpoints.endpoints;
  await until(() => [getCurrency, getPriceFieldsFormatter].every(({ select }) => select()(app.store.getState()).data));
  expect(await app.control.waitingInterventions()).toEqual([]);
  hook.unmount();
  await app.close();
});

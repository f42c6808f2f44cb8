/*
 * Runs the hook in an opened app and checks the tariff, the operator's order and the flag for more
 * information. The payment settings are loaded once before the tests, because the order comes from
 * them; the cases with a tariff put it into the store themselves.
 */
import type { Tariff } from '@/backend_client';
import { setLocations } from '@/features/locations/data/record/locationsSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useTariffInfo } from './useTariffInfo';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.store.dispatch(SettingsEndpoints.endpoints.getPaymentSettings.initiate(undefined));
});
afterAll(() => app.close());

test.each<[Tariff['priceType'], object]>([
  ['duration+energy', { order: { priceForEnergy: 1 }, hasTariffInfo: true }],
  ['flat rate', { order: undefined, hasTariffInfo: true }],
])('a tariff with price type "%s" comes with its order', async (priceType, expected) => {
  // The address alone makes `hasTariffInfo` true, as this tariff has no additional information.
  const tariff = { id: 7, priceType, learnMoreUrl: 'https://charge.example' } as Tariff;
  app.store.dispatch(setLocations({ locations: {}, tariffs: { 7: tariff } }));
  const hook = await runHook(app, () => useTariffInfo(7));
  expect(hook.current).toMatchObject({ tariff, ...expected });
  hook.unmount();
});

test('without a tariff there is nothing to tell', async () => {
  // A tariff with id 7 may still be in the store from the cases above; the missing id alone leads
  // to the empty result.
  const hook = await runHook(app, () => useTariffInfo(undefined));
  expect(hook.current).toMatchObject({ tariff: undefined, order: undefined, hasTariffInfo: false });
  hook.unmount();
});

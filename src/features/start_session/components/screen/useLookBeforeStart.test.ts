import { act } from 'react-test-renderer';

import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { getEvse } from '@/features/locations/data/record/getEvse';
import { locationsRequest } from '@/features/locations/data/record/locationDetails';
import { selectLocations, selectTariffs } from '@/features/locations/data/record/locationsSlice';
import { getTariff } from '@/features/tariffs/data/record/tariffRecord';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useLookBeforeStart } from './useLookBeforeStart';

const [LOCATION, EVSE] = [1001, 20_001];

jest.mock('@/app/cache/rtkBackoff', () => ({ rtkBackoff: () => () => Promise.resolve() }));

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test('a press that finds another price names the one that was seen', async () => {
  await app.store.dispatch(fetchLocations(locationsRequest([LOCATION])));
  const state = app.store.getState();
  const evse = getEvse(EVSE, selectLocations(state)?.[LOCATION]?.zones);
  const tariff = getTariff(evse?.tariffId, selectTariffs(state));
  if (!evse || !tariff) throw new Error('Nothing to start');
  const screen = await runHook(app, () => useLookBeforeStart({ locationId: LOCATION, evse, tariff }));

  await app.control.changeTariff(tariff.id, { priceForEnergy: 9 });
  await act(async () => {
    await screen.current.look();
  });
  expect(screen.current).toMatchObject({ seenPrice: { tariff } });
  screen.unmount();
});

import { act } from 'react-test-renderer';

import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { getEvse } from '@/features/locations/data/record/getEvse';
import { locationsRequest } from '@/features/locations/data/record/locationDetails';
import { selectLocations, selectTariffs } from '@/features/locations/data/record/locationsSlice';
import { getTariff } from '@/features/tariffs/data/record/tariffRecord';

import { eventually } from '../../../../../test/eventually';
import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useLookBeforeStart } from './useLookBeforeStart';

const [LOCATION, EVSE] = [1001, 20_001];
const LOCATIONS = { verb: 'POST', path: '/app/locations' };

jest.mock('@/design_system', () => ({ useToast: () => ({}) }));

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(() => app.control.reset());
afterAll(() => app.close());

const readPrice = () => app.store.dispatch(fetchLocations(locationsRequest([LOCATION])));
const readCharger = async () => {
  await readPrice();
  const state = app.store.getState();
  const evse = getEvse(EVSE, selectLocations(state)?.[LOCATION]?.zones);
  const tariff = getTariff(evse?.tariffId, selectTariffs(state));
  if (!evse || !tariff) throw new Error('Nothing to start');
  return { locationId: LOCATION, evse, tariff };
};
const raise = (tariffId: number) => app.control.changeTariff(tariffId, { priceForEnergy: 9 });
const failToRead = () => app.control.intervene({ ...LOCATIONS, status: 500, times: 9 });

test.each<[string, (tariffId: number) => Promise<unknown>, RegExp | undefined]>([
  ['at the price that was seen', async () => {}, undefined],
  ['at another price', raise, /^Fee per kWh: 9/],
  [
    'at another price that has come to the screen after the press',
    async (tariffId) => {
      await raise(tariffId);
      await readPrice();
      await failToRead();
    },
    /^Fee per kWh: 9/,
  ],
  ['where only the description is new', (id) => app.control.changeTariff(id, { description: 'New' }), undefined],
  ['where the price can’t be read', failToRead, undefined],
  ['where no answer comes', () => app.control.hold(LOCATIONS), undefined],
])(
  'a start %s',
  async (_, change, newPrice) => {
    const charger = await readCharger();
    const screen = await runHook(app, () => useLookBeforeStart(charger));
    await change(charger.tariff.id);

    // From here on the hook changes by itself, with the backend's answers.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    const isHere = () => true;
    expect(await screen.current.isPriceAsSeen({ isHere, ask: async () => true })).toBe(!newPrice);
    if (newPrice) await eventually(() => expect(screen.current.newPrice).toMatch(newPrice));
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
    screen.unmount();
  },
  10_000,
);

test('a price that has come to the screen by the clock was seen', async () => {
  const period = (startTime: string, endTime: string, price: number) => ({
    startTime,
    endTime,
    priceComponents: [{ type: 'ENERGY' as const, price }],
  });
  await app.control.changeTariff((await readCharger()).tariff.id, {
    priceType: 'pricing based time of usage',
    pricingBasedTouPeriods: [{ periods: [period('06:00', '20:00', 0.53), period('20:00', '06:00', 0.35)] }],
  });
  const charger = await readCharger();
  jest.useFakeTimers({
    now: new Date('2027-03-03T19:59:30'),
    doNotFake: ['setTimeout', 'clearTimeout', 'setImmediate', 'nextTick', 'queueMicrotask', 'performance'],
  });
  const screen = await runHook(app, () => useLookBeforeStart(charger));
  act(() => jest.advanceTimersByTime(60_000));
  await act(async () =>
    expect(await screen.current.isPriceAsSeen({ isHere: () => true, ask: async () => true })).toBe(true),
  );
  jest.useRealTimers();
  screen.unmount();
});

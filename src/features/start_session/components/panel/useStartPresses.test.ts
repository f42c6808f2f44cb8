import { useAppSelector } from '@/app/state/hooks';
import type { ChargingSessionControl } from '@/features/active_session/components/control/useChargingSession';
import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { getEvse } from '@/features/locations/data/record/getEvse';
import { locationsRequest } from '@/features/locations/data/record/locationDetails';
import { selectLocations, selectTariffs } from '@/features/locations/data/record/locationsSlice';
import { getTariff } from '@/features/tariffs/data/record/tariffRecord';

import { eventually } from '../../../../../test/eventually';
import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useStartPresses } from './useStartPresses';

jest.mock('@/app/routes/useAppNavigation', () => {
  const navigation = { isFocused: () => mockIsHere };
  return { useAppNavigation: () => navigation };
});
let mockIsHere = true;
const mockTell = jest.fn();
jest.mock('@/design_system', () => ({ useToast: () => ({ showErrorToast: mockTell }) }));
jest.mock('../other_operator/useCrossOperatorConsentTerms', () => ({
  useCrossOperatorConsentTerms: () => () => mockReadTerms(),
}));

const [LOCATION, EVSE, HOST] = [1001, 20_001, 2];
const CARD = { paymentId: 201, isPlatformPay: false };

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

let mockReadTerms = async () => true;

test('a price that changed while the other operator’s terms were read is shown before anything is sent', async () => {
  await app.store.dispatch(fetchLocations(locationsRequest([LOCATION])));
  const handleStartSession = jest.fn<Promise<boolean>, []>().mockResolvedValue(true);
  const control = { handleStartSession } as Partial<ChargingSessionControl> as ChargingSessionControl;
  const screen = await runHook(app, () => {
    const evse = getEvse(EVSE, useAppSelector(selectLocations)?.[LOCATION]?.zones);
    const tariff = getTariff(evse?.tariffId, useAppSelector(selectTariffs));
    if (!evse || !tariff) throw new Error('Nothing to start');
    return { ...useStartPresses({ locationId: LOCATION, evse, tariff }, control, HOST, CARD), tariff };
  });
  const seen = screen.current.tariff;
  mockReadTerms = async () => {
    await app.control.changeTariff(seen.id, { priceForEnergy: 9 });
    return true;
  };
  // The hook follows the backend by itself from here on.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await screen.current.startPlain();
  await eventually(() => expect(screen.current.newPrice).toMatch(/9/));
  expect(handleStartSession).not.toHaveBeenCalled();

  await screen.current.startPlain();
  expect(handleStartSession).toHaveBeenCalledTimes(1);
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  screen.unmount();
});

test('a start is sent although its driver has gone to another tab, and at a new price they hear that it isn’t', async () => {
  await app.store.dispatch(fetchLocations(locationsRequest([LOCATION])));
  const handleStartSession = jest.fn<Promise<boolean>, []>().mockResolvedValue(true);
  const control: Partial<ChargingSessionControl> = { handleStartSession, resetStartSession: () => {} };
  const screen = await runHook(app, () => {
    const evse = getEvse(EVSE, useAppSelector(selectLocations)?.[LOCATION]?.zones);
    const tariff = getTariff(evse?.tariffId, useAppSelector(selectTariffs));
    if (!evse || !tariff) throw new Error('Nothing to start');
    const charger = { locationId: LOCATION, evse, tariff };
    return { ...useStartPresses(charger, control as ChargingSessionControl, undefined, CARD), tariff };
  });
  const pressAndLeave = () => {
    const press = screen.current.startPlain();
    mockIsHere = false;
    return press.finally(() => (mockIsHere = true));
  };
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await pressAndLeave();
  expect(handleStartSession).toHaveBeenCalledTimes(1);
  expect(mockTell).not.toHaveBeenCalled();

  await app.control.changeTariff(screen.current.tariff.id, { priceForEnergy: 7 });
  await pressAndLeave();
  expect(handleStartSession).toHaveBeenCalledTimes(1);
  expect(mockTell).toHaveBeenCalledTimes(1);
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  mockTell.mockClear();
  screen.unmount();
});

test('who has gone elsewhere hears that their car doesn’t charge', async () => {
  await app.store.dispatch(fetchLocations(locationsRequest([LOCATION])));
  const control: Partial<ChargingSessionControl> = {
    handleStartSession: async () => (mockIsHere = false),
    resetStartSession: () => {},
  };
  const screen = await runHook(app, () => {
    const evse = getEvse(EVSE, useAppSelector(selectLocations)?.[LOCATION]?.zones);
    const tariff = getTariff(evse?.tariffId, useAppSelector(selectTariffs));
    if (!evse) throw new Error('Nothing to start');
    return useStartPresses({ locationId: LOCATION, evse, tariff }, control as ChargingSessionControl, undefined, CARD);
  });
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await screen.current.startPlain();
  expect(mockTell).toHaveBeenCalledTimes(1);
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  mockIsHere = true;
  screen.unmount();
});

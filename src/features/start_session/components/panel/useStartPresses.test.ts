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

const openScreen = async (control: Partial<ChargingSessionControl>, hostId?: number) => {
  await app.store.dispatch(fetchLocations(locationsRequest([LOCATION])));
  const screen = await runHook(app, () => {
    const evse = getEvse(EVSE, useAppSelector(selectLocations)?.[LOCATION]?.zones);
    const tariff = getTariff(evse?.tariffId, useAppSelector(selectTariffs));
    if (!evse || !tariff) throw new Error('Nothing to start');
    const charger = { locationId: LOCATION, evse, tariff };
    return { ...useStartPresses(charger, control as ChargingSessionControl, hostId, CARD), tariff };
  });
  // From here on the hook changes by itself, with the backend's answers.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  return screen;
};
const close = ({ unmount }: Awaited<ReturnType<typeof openScreen>>) => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  unmount();
};

test('a price that changed while the other operator’s terms were read is shown before anything is sent', async () => {
  const handleStartSession = jest.fn<Promise<boolean>, []>().mockResolvedValue(true);
  const screen = await openScreen({ handleStartSession }, HOST);
  const seen = screen.current.tariff;
  mockReadTerms = async () => {
    await app.control.changeTariff(seen.id, { priceForEnergy: 9 });
    return true;
  };
  await screen.current.startPlain();
  await eventually(() => expect(screen.current.newPrice).toMatch(/9/));
  expect(handleStartSession).not.toHaveBeenCalled();

  await screen.current.startPlain();
  expect(handleStartSession).toHaveBeenCalledTimes(1);
  close(screen);
});

test('a start is sent although its driver has gone to another tab, and at a new price they hear that it isn’t', async () => {
  const handleStartSession = jest.fn<Promise<boolean>, []>().mockResolvedValue(true);
  const screen = await openScreen({ handleStartSession, resetStartSession: () => {} });
  const pressAndLeave = () => {
    const press = screen.current.startPlain();
    mockIsHere = false;
    return press.finally(() => (mockIsHere = true));
  };
  await pressAndLeave();
  expect(handleStartSession).toHaveBeenCalledTimes(1);
  expect(mockTell).not.toHaveBeenCalled();

  await app.control.changeTariff(screen.current.tariff.id, { priceForEnergy: 7 });
  await pressAndLeave();
  expect(handleStartSession).toHaveBeenCalledTimes(1);
  expect(mockTell).toHaveBeenCalledTimes(1);
  mockTell.mockClear();
  close(screen);
});

test('a driver who has gone elsewhere hears that their car doesn’t charge', async () => {
  const screen = await openScreen({
    handleStartSession: async () => (mockIsHere = false),
    resetStartSession: () => {},
  });
  await screen.current.startPlain();
  expect(mockTell).toHaveBeenCalledTimes(1);
  mockIsHere = true;
  close(screen);
});

test('a driver who goes back during the last look and presses Start again starts one session', async () => {
  const handleStartSession = jest.fn<Promise<boolean>, []>().mockResolvedValue(true);
  const first = await openScreen({ handleStartSession });
  const look = await app.control.hold({ verb: 'POST', path: '/app/locations' });
  const press = first.current.startPlain();
  await look.reached();
  close(first);
  const second = await openScreen({ handleStartSession });
  const again = second.current.startPlain();
  await look.letGo();
  await Promise.all([press, again]);
  expect(handleStartSession).toHaveBeenCalledTimes(1);
  close(second);
});

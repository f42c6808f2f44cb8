import { useAppSelector } from '@/app/state/hooks';
import { setIsAdHoc, setIsAdHocStepsCompleted } from '@/features/auth/data/state/authenticationSlice';
import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { getEvse } from '@/features/locations/data/record/getEvse';
import { locationsRequest } from '@/features/locations/data/record/locationDetails';
import { selectLocations, selectTariffs } from '@/features/locations/data/record/locationsSlice';
import { PaymentsEndpoints } from '@/features/payments/data/methods/PaymentsEndpoints';
import { getTariff } from '@/features/tariffs/data/record/tariffRecord';

import { enterCard } from '../../../../../local_backend/testing/enterCard';
import { eventually } from '../../../../../test/eventually';
import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useStartAdHocSession } from './useStartAdHocSession';

jest.mock('@/app/routes/useAppNavigation', () => {
  let comeBack = () => {};
  const navigation = {
    isFocused: () => true,
    getParent: () => undefined,
    navigate: () => void mockTakeSteps().then(() => comeBack()),
    addListener: (_: 'focus', listener: () => void) => {
      comeBack = listener;
      return () => {};
    },
  };
  return { useAppNavigation: () => navigation };
});
jest.mock('@/design_system', () => ({ useToast: () => ({ showErrorToast: () => {} }) }));
jest.mock('@/shared/screen_container/useFocusCallbacks', () => ({ useFocusCallbacks: () => {} }));

const [LOCATION, EVSE] = [1001, 20_001];
const START = ['POST', '/app/session/start'] as const;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterEach(() => app.control.forgetRequests());
afterAll(() => app.close());

const readPrice = () => app.store.dispatch(fetchLocations(locationsRequest([LOCATION])));

const useCharger = () => {
  const evse = getEvse(EVSE, useAppSelector(selectLocations)?.[LOCATION]?.zones);
  const tariff = getTariff(evse?.tariffId, useAppSelector(selectTariffs));
  if (!evse || !tariff) throw new Error('Nothing to start');
  return { locationId: LOCATION, evse, tariff };
};

const addCard = async () => {
  const { dispatch } = app.store;
  const { getPaymentMethodIntent, addNewPaymentMethod } = PaymentsEndpoints.endpoints;
  const { data: options } = await dispatch(getPaymentMethodIntent.initiate());
  if (!options) throw new Error('No card can be added');
  await enterCard(app.url, options);
  await dispatch(addNewPaymentMethod.initiate({ options }));
};

let mockTakeSteps = async () => {};

test.each([
  ['unseen', 8, () => undefined],
  ['and has come to the screen by itself', 9, readPrice],
])('a price that changed during the steps, %s, is shown before anything is sent', async (_, price, show) => {
  await readPrice();
  const screen = await runHook(app, () => {
    const charger = useCharger();
    return { ...useStartAdHocSession(charger), tariff: charger.tariff };
  });
  const seen = screen.current.tariff;
  mockTakeSteps = async () => {
    await addCard();
    await app.control.changeTariff(seen.id, { priceForEnergy: price });
    await show();
    app.store.dispatch(setIsAdHoc(true));
    app.store.dispatch(setIsAdHocStepsCompleted(true));
  };
  // From here on the hook changes by itself, with the backend's answers.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await screen.current.startAdHocSession();
  await eventually(() =>
    expect(screen.current).toMatchObject({ isLoading: false, newPrice: expect.stringContaining(`${price}`) }),
  );
  expect(await app.control.requests(...START)).toHaveLength(0);

  mockTakeSteps = () => Promise.reject(new Error('They are taken already'));
  await screen.current.startAdHocSession();
  await eventually(async () => expect(await app.control.requests(...START)).toHaveLength(1));
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  screen.unmount();
});

test('at the price that was seen, the steps lead straight to the start', async () => {
  await readPrice();
  const screen = await runHook(app, () => useStartAdHocSession(useCharger()));
  mockTakeSteps = async () => {
    await addCard();
    app.store.dispatch(setIsAdHoc(true));
    app.store.dispatch(setIsAdHocStepsCompleted(true));
  };
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await screen.current.startAdHocSession();
  expect(await app.control.requests(...START)).toHaveLength(1);
  expect(screen.current.newPrice).toBeUndefined();
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  screen.unmount();
});

test('a start waits for a card that is listed late; where there is none, the next press begins the steps anew', async () => {
  await app.control.reset();
  await readPrice();
  const screen = await runHook(app, () => useStartAdHocSession(useCharger()));
  const finishSteps = () => {
    app.store.dispatch(setIsAdHoc(true));
    app.store.dispatch(setIsAdHocStepsCompleted(true));
  };
  mockTakeSteps = async () => finishSteps();
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await screen.current.startAdHocSession();
  mockTakeSteps = async () => {
    await addCard();
    await app.control.intervene({
      verb: 'GET',
      path: '/app/profile/payment_methods',
      status: 200,
      body: { data: [] },
      times: 3,
    });
    finishSteps();
  };
  await screen.current.startAdHocSession();
  expect(await app.control.requests(...START)).toHaveLength(1);
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  screen.unmount();
});

test('a guest who has closed the steps can open them again at once', async () => {
  await readPrice();
  const screen = await runHook(app, () => useStartAdHocSession(useCharger()));
  const openSteps = jest.fn(async () => {});
  mockTakeSteps = openSteps;
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const held = await app.control.hold({ verb: 'GET', path: '/app/session/idle-fee-eligible' });
  const first = screen.current.startAdHocSession();
  await held.reached();
  const second = screen.current.startAdHocSession();
  await eventually(() => expect(openSteps).toHaveBeenCalledTimes(2));
  await held.letGo();
  await Promise.all([first, second]);
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  screen.unmount();
});

import { setTimeout as pass } from 'node:timers/promises';

import { ProfileEndpoints } from '@/features/account/data';
import { SessionEndpoints } from '@/features/active_session/data';
import { setActiveSessionEvseErrorCode } from '@/features/active_session/data/sessionSlice';
import { AuthenticationService } from '@/features/auth/data';
import { askForTermConsent, selectTermConsent, setTermConsent } from '@/features/auth/data/state/authenticationSlice';
import { setPinForCharger } from '@/features/charger_configuration/data/bleInstallerSlice';
import '@/features/electricity_tax_reimbursement/data';
import '@/features/charging_ids/data';
import { setEmbeddedAppParams } from '@/features/embedded_web_apps/data/embeddedWebAppSlice';
import { setIsWaitingForUnlockConnectorResult } from '@/features/home_charging/data';
import { FavoritesEndpoints } from '@/features/map/data/favourites/FavoritesEndpoints';
import { fetchPins } from '@/features/map/data/loaders/fetchPins';
import { clusterInstance } from '@/features/map/data/pins/ClustersService';
import { setMapFilters } from '@/features/map/data/publicChargingSlice';
import { setPaymentSessionMethod } from '@/features/payments/data/paymentSlice';
import { TopUpEndpoints } from '@/features/payments/data/wallet/TopUpEndpoints';
import { setPaymentMethodForSubscription } from '@/features/subscriptions/data/subscriptionsSlice';
import { keyValueStore } from '@/platform/key_value_store/KeyValueStore';

import { DEMO_EMAILS } from '../../../local_backend/seeds/drivers';
import { openApp, type TestApp } from '../../../test/openApp';
import { api } from '../cache/api';

const { disableAutoTopUp, createAutoTopUp } = TopUpEndpoints.endpoints;
const { addFavoriteLocation, deleteFavoriteLocation, addFavoriteEvse } = FavoritesEndpoints.endpoints;
const SWITCH_OFF = { verb: 'DELETE', path: '/app/top-up/auto-top-up' };
const ADD_FAVORITE = { verb: 'POST', path: '/app/profile/favorite/{id}' };
const wholeWorld = {
  mapFilters: {},
  mapBoundaries: { northEast: { latitude: 80, longitude: 170 }, southWest: { latitude: -80, longitude: -170 } },
};
const clustered = () => clusterInstance.getClusters([-180, -85, 180, 85], 17);

jest.setTimeout(30_000);

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  await app.holdToken();
});
afterAll(() => app.close());

const untilFaultsAreMet = async () => {
  while ((await app.control.waitingInterventions()).length > 0) await pass(10);
};

test('nothing of one user is left in the store, on the device or in the requests of the next', async () => {
  const { control, store, sdk } = app;
  const { dispatch } = store;
  const { api: _, ...untouched } = store.getState();

  const [{ session } = { session: { id: '' } }] = (await sdk.sessions().getProfileSessionHistory()).data;
  await dispatch(SessionEndpoints.endpoints.getFullSession.initiate(session.id)).unwrap();
  const readsWithoutArgument = `getProfile getRfIdTags getPcids getPaymentMethods getFavorites getPersonalChargePoints
    getSubscriptionSettings getOngoingSessions getBankDetails getTopUpStatus getInvoiceDetails`.split(/\s+/);
  const reads = api.endpoints as Record<string, typeof ProfileEndpoints.endpoints.getProfile>;
  const read = (name: string) => {
    const endpoint = reads[name];
    if (!endpoint) throw new Error(`No endpoint ${name}`);
    return dispatch(endpoint.initiate());
  };
  await Promise.all(readsWithoutArgument.map(read));
  await dispatch(ProfileEndpoints.endpoints.resendCode.initiate('email', { fixedCacheKey: 'ResendCode' }));
  await dispatch(fetchPins(wholeWorld));
  expect(clustered()).not.toEqual([]);
  dispatch(setMapFilters({ min_power: 50 }));
  dispatch(setPinForCharger('2604'));
  dispatch(setTermConsent({ 1: true }));
  dispatch(setPaymentSessionMethod({ isBalance: true }));
  dispatch(setPaymentMethodForSubscription({ paymentMethodId: 7, isExternalBilling: false }));
  dispatch(setEmbeddedAppParams({ email: DEMO_EMAILS[0] }));
  dispatch(setActiveSessionEvseErrorCode('GroundFailure'));
  dispatch(setIsWaitingForUnlockConnectorResult(true));

  await control.intervene({ ...SWITCH_OFF, status: 503 });
  await control.intervene({ ...ADD_FAVORITE, status: 503 });
  for (const path of ['/app/pins', '/app/profile', '/app/profile/vouchers']) {
    await control.intervene({ verb: 'GET', path, delayMs: 4000 });
  }
  void dispatch(disableAutoTopUp.initiate());
  void dispatch(addFavoriteLocation.initiate(1));
  void dispatch(fetchPins(wholeWorld));
  void dispatch(ProfileEndpoints.endpoints.getProfile.initiate(undefined, { forceRefetch: true }));
  const firstRead = read('getProfileVouchers');
  await untilFaultsAreMet();

  dispatch(AuthenticationService.resetAppState());
  expect(keyValueStore.keys()).toEqual([]);
  await expect(firstRead.unwrap()).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  await control.forgetRequests();
  await app.holdToken(DEMO_EMAILS[1]);
  // Longer than the first retry waits, and than the late answers take.
  await pass(4500);

  const { api: cache, ...slices } = store.getState();
  expect(slices).toEqual(untouched);
  expect([cache.queries, cache.mutations, clustered()]).toEqual([{}, {}, []]);
  expect((await control.requests()).map(({ path }) => path)).toEqual(['/app/oauth/token']);
});

test.each([
  ['a switch-off by a switch-on', SWITCH_OFF, disableAutoTopUp.initiate(), createAutoTopUp.initiate(1)],
  ['a favourite by its removal', ADD_FAVORITE, addFavoriteLocation.initiate(1), deleteFavoriteLocation.initiate(1)],
  [
    'a favourite EVSE by the removal of its location',
    { verb: 'POST', path: '/app/profile/favorite/evse/{id}' },
    addFavoriteEvse.initiate({ locationId: 1, evseId: 1 }),
    deleteFavoriteLocation.initiate(1),
  ],
])('the retry of %s is ended', async (_, request, earlier, later) => {
  const dispatch = app.store.dispatch as (change: unknown) => Promise<{ error?: unknown }>;
  await app.control.intervene({ ...request, status: 503 });
  const retried = dispatch(earlier);
  void dispatch(later);
  expect((await retried).error).toMatchObject({ code: 'OVERTAKEN' });
});

test('what a guest was refused is not asked for again once their token is gone', async () => {
  const { control, store } = app;
  await control.intervene({ verb: 'GET', path: '/app/profile', status: 503 });
  const read = store.dispatch(ProfileEndpoints.endpoints.getProfile.initiate(undefined, { forceRefetch: true }));
  await untilFaultsAreMet();
  store.dispatch(AuthenticationService.resetAdHocState());
  expect((await read).error).toMatchObject({ response: { status: 503 } });
  expect(store.getState().globalErrors.userUnAuth).toBeFalsy();
});

test('consent that is held serves only the same address in the same country', () => {
  const anna = { email: 'anna@example.org', country: 'DE' };
  app.store.dispatch(askForTermConsent(anna));
  app.store.dispatch(setTermConsent({ 1: true }));
  const applicants = [anna, { ...anna, email: 'ben@example.org' }, { ...anna, country: 'BG' }];
  expect(applicants.map((each) => selectTermConsent(app.store.getState(), each))).toEqual([
    { 1: true },
    undefined,
    undefined,
  ]);
});

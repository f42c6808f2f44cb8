/*
 * Opens the app once for all tests, against a backend that can hold answers back or fail on
 * demand, and checks that what was read, stored or still pending for one user ends with that user.
 * The longest test fills the slices and the cache, lets the user leave while requests are open and
 * compares the state with a snapshot from before. The others take single cases: cancelled changes,
 * guests, overtaken retries and held consent.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as pass } from 'node:timers/promises';

import { setActiveSessionEvseErrorCode } from '@/features/active_session/data/sessionSlice';
import { AuthEndpoints } from '@/features/auth/data/AuthEndpoints';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { askForTermConsent, selectTermConsent, setTermConsent } from '@/features/auth/data/state/authenticationSlice';
import { setTermsAccepted } from '@/features/auth/data/terms/termsAndPoliciesSlice';
import { setPinForCharger } from '@/features/charger_configuration/data/bleInstallerSlice';
import { setEmbeddedAppParams } from '@/features/embedded_web_apps/data/embeddedWebAppSlice';
import { setIsWaitingForUnlockConnectorResult } from '@/features/home_charging/data/personalChargingSlice';
import { FavoritesEndpoints } from '@/features/locations/data/favourites/FavoritesEndpoints';
import { setLocations } from '@/features/locations/data/record/locationsSlice';
import { fetchPins } from '@/features/map/data/loaders/fetchPins';
import { clusterInstance } from '@/features/map/data/pins/ClustersService';
import { setMapFilters } from '@/features/map/data/publicChargingSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { setPaymentSessionMethod } from '@/features/payments/data/paymentSlice';
import { TopUpEndpoints } from '@/features/payments/data/wallet/TopUpEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';
import { setShouldShowPostSignUpFlow } from '@/features/profile/data/userSetupSlice';
import { setPaymentMethodForSubscription } from '@/features/subscriptions/data/subscriptionsSlice';
import { keyValueStore } from '@/platform/key_value_store/KeyValueStore';

import { DEMO_EMAILS, DEMO_PASSWORD } from '../../../local_backend/seeds/drivers';
import { eventually } from '../../../test/eventually';
import { openApp, type TestApp } from '../../../test/openApp';
import { api } from '../cache/api';
import { fromBackend } from '../cache/fromBackend';
import { outlastsUser } from '../cache/outlastsUser';
import { SettingsApiTag } from '../cache/tags';

const { disableAutoTopUp, createAutoTopUp } = TopUpEndpoints.endpoints;
const { addFavoriteLocation, deleteFavoriteLocation, addFavoriteEvse } = FavoritesEndpoints.endpoints;
const SWITCH_OFF = { verb: 'DELETE', path: '/app/top-up/auto-top-up' };
const ADD_FAVORITE = { verb: 'POST', path: '/app/profile/favorite/{id}' };
const OF_OTHER_SERVICES = ['getGooglePlaces', 'getLocationName'];
/**
 * Slices the first test leaves untouched. Kept in alphabetical order, since the list is compared
 * with a sorted one.
 */
const OF_THE_DEVICE = ['bootstrap', 'devEndpoints', 'genericAppState', 'globalErrors', 'operatorSetup', 'settings'];
const wholeWorld = {
  mapFilters: {},
  mapBoundaries: { northEast: { latitude: 80, longitude: 170 }, southWest: { latitude: -80, longitude: -170 } },
};
/**
 * The cluster index is held outside the store, so comparing slices would not show pins left in it.
 * The box is given as west, south, east, north.
 */
const clustered = () => clusterInstance.getClusters([-180, -85, 180, 85], 17);

// An endpoint joins the cache when its file is loaded; here all must be there.
const FEATURES = path.join(__dirname, '../../features');
for (const file of readdirSync(FEATURES, { recursive: true, encoding: 'utf8' })) {
  // Must run before `reads` is built further down, which sees only the endpoints injected so far.
  if (file.endsWith('Endpoints.ts')) require(path.join(FEATURES, file));
}

jest.setTimeout(30_000);

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
// The store is shared by the tests. `resetApiState` is not one of the actions on which the root
// reducer drops slices, so a test that needs them empty has to see to that itself.
beforeEach(async () => {
  app.store.dispatch(api.util.resetApiState());
  await app.control.reset();
  await app.holdToken();
});
afterAll(() => app.close());

/**
 * Once no intervention is waiting, the requests meant for them have reached the backend. A user
 * who left earlier would leave nothing under way to test.
 */
const untilFaultsAreMet = () => eventually(async () => expect(await app.control.waitingInterventions()).toEqual([]));

type Read = typeof ProfileEndpoints.endpoints.getProfile;
/**
 * Only queries have `useQuery`, which leaves mutations out. A query added later is taken in by
 * itself unless it outlasts the user.
 */
const reads = Object.entries(api.endpoints as Record<string, Read>).filter(
  ([name, endpoint]) => 'useQuery' in endpoint && !outlastsUser(name) && !OF_OTHER_SERVICES.includes(name),
);
/**
 * `forceRefetch` sends a request even where an answer is cached. An unknown name throws, as it
 * would otherwise test nothing. The read stays subscribed until the caller ends it.
 */
const read = (name: string, argument?: unknown) => {
  const [, endpoint] = reads.find(([each]) => each === name) ?? [];
  if (!endpoint) throw new Error(`No endpoint ${name}`);
  return app.store.dispatch(endpoint.initiate(argument as undefined, { forceRefetch: true }));
};
const answered = () =>
  Object.values(app.store.getState().api.queries).flatMap((entry) => (entry?.data ? [entry.endpointName] : []));

test('nothing of one user is left in the store, on the device or in the requests of the next', async () => {
  const { control, store, sdk } = app;
  const { dispatch } = store;
  const { api: _, ...untouched } = store.getState();

  const [{ session } = { session: { id: '' } }] = (await sdk.sessions().getProfileSessionHistory()).data;
  await Promise.all([read('getFullSession', session.id), read('getSessionReceiptBySessionId', session.id)]);
  // Those that want an argument are refused, and leave an error or a retry behind.
  reads.forEach(([name]) => read(name).unsubscribe());
  // Distinct names are counted, so that repeated answers of a few endpoints can't pass for a full
  // cache.
  await eventually(() => expect(new Set(answered()).size).toBeGreaterThan(25));
  await dispatch(ProfileEndpoints.endpoints.resendCode.initiate('email', { fixedCacheKey: 'ResendCode' }));
  await dispatch(fetchPins(wholeWorld));
  expect(clustered()).not.toEqual([]);
  dispatch(setLocations({ locations: {} }));
  dispatch(setMapFilters({ min_power: 50 }));
  dispatch(setPinForCharger('2604'));
  dispatch(setTermConsent({ 1: true }));
  dispatch(setTermsAccepted(true));
  dispatch(setShouldShowPostSignUpFlow(true));
  dispatch(setPaymentSessionMethod({ isBalance: true }));
  dispatch(setPaymentMethodForSubscription({ paymentMethodId: 7, isExternalBilling: false }));
  dispatch(setEmbeddedAppParams({ email: DEMO_EMAILS[0] }));
  dispatch(setActiveSessionEvseErrorCode('GroundFailure'));
  dispatch(setIsWaitingForUnlockConnectorResult(true));
  // A new slice is filled here, or is known to hold nothing of a user.
  const unfilled = Object.entries(untouched).filter(([name, first]) => store.getState()[name as 'session'] === first);
  // The comparison above is by identity: a slice counts as filled once its reducer has returned a
  // new object.
  expect(unfilled.map(([name]) => name).sort()).toEqual(OF_THE_DEVICE);

  await control.intervene({ ...SWITCH_OFF, status: 503 });
  await control.intervene({ ...ADD_FAVORITE, status: 503 });
  // These answers stay open until the next user's token is in place, while the two changes that
  // meet a 503 are left to their retries.
  const late = await Promise.all(
    ['/app/pins', '/app/profile', '/app/profile/payment_methods'].map((path) => control.hold({ verb: 'GET', path })),
  );
  const changes = [dispatch(disableAutoTopUp.initiate()), dispatch(addFavoriteLocation.initiate(1))];
  void dispatch(fetchPins(wholeWorld));
  void read('getProfile');
  // With an argument it is a first read.
  const firstRead = read('getPaymentMethods', 1);
  await untilFaultsAreMet();

  dispatch(AuthenticationService.resetAppState());
  expect(keyValueStore.keys()).toEqual([]);
  // The held answer hasn't been let go yet, so only a cancellation can end this read.
  await expect(firstRead.unwrap()).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  // A mutation's promise resolves on failure too, so this waits until both retries are given up
  // and doesn't throw.
  await Promise.all(changes);
  // The next token has to be there before the old answers arrive; otherwise a leftover request
  // would not carry it and would go unnoticed below.
  await app.holdToken(DEMO_EMAILS[1]);
  await Promise.all(late.map(({ letGo }) => letGo()));
  // Longer than the first retry waits. A slow machine can only hide a fault here.
  await pass(1500);

  const { api: cache, ...slices } = store.getState();
  expect(slices).toEqual(untouched);
  expect([cache.queries, cache.mutations, clustered()]).toEqual([{}, {}, []]);
  const asNextUser = `Bearer ${sdk.getToken()?.accessToken}`;
  // Nothing has been asked for as the next user, so a request with this token could only be a
  // leftover.
  expect((await control.requests()).filter(({ headers }) => headers.authorization === asNextUser)).toEqual([]);
});

test('a change whose user has left has nothing read again', async () => {
  const { control, store } = app;
  const held = await control.hold(SWITCH_OFF);
  // A fixed tag list applies to a failed mutation too, so the cancelled change would have the
  // settings read again if nothing prevented it.
  const { leave } = api.injectEndpoints({
    endpoints: (build) => ({
      leave: build.mutation<unknown, void>({
        queryFn: fromBackend((sdk) => sdk.topUps().deleteTopUpAutoTopUp({})),
        invalidatesTags: [SettingsApiTag.Global],
      }),
    }),
  }).endpoints;
  // Stays subscribed until the end: an invalidated entry is fetched again only while someone uses
  // it.
  const settings = store.dispatch(SettingsEndpoints.endpoints.getSettings.initiate('DE'));
  const { requestId } = await settings;
  const change = store.dispatch(leave.initiate());
  await held.reached();
  store.dispatch(AuthenticationService.resetAppState());
  expect((await change).error).toMatchObject({ code: 'ERR_CANCELED' });
  // Each fetch gets a new `requestId`, so the same one means there was no second read.
  expect(SettingsEndpoints.endpoints.getSettings.select('DE')(store.getState()).requestId).toBe(requestId);
  settings.unsubscribe();
});

describe('what a guest was told', () => {
  const { adHocLogin, login } = AuthEndpoints.endpoints;
  const data = { email: DEMO_EMAILS[0], password: DEMO_PASSWORD };
  const asAnna = { grantType: 'password', loginType: 'password', data } as const;

  // Runs after the outer `beforeEach`, whose token the first line has to discard. Leaves three
  // answers: one no longer used, one still subscribed as if on a screen, and one about a place.
  beforeEach(async () => {
    app.store.dispatch(AuthenticationService.resetAppState());
    await app.store.dispatch(adHocLogin.initiate()).unwrap();
    const [unshown] = [read('getProfileFields'), read('getProfile')];
    await read('getLocationByEvseIdentifier', { evseIdentifier: '400101' });
    await eventually(() => expect(answered()).toHaveLength(3));
    unshown.unsubscribe();
    app.store.dispatch(setActiveSessionEvseErrorCode('GroundFailure'));
  });

  test('goes with the guest, but for places and what a screen still shows', () => {
    app.store.dispatch(AuthenticationService.resetAdHocState());
    expect(answered()).toEqual(['getProfile', 'getLocationByEvseIdentifier']);
  });

  // The logins are wrapped in functions because the table is built before `beforeAll` has set
  // `app`. `hasLeft` tells whether the guest leaves first or is replaced while still there.
  test.each([
    ['the next guest', true, () => app.store.dispatch(adHocLogin.initiate())],
    ['an account after the guest', true, () => app.store.dispatch(login.initiate(asAnna))],
    ['an account in place of the guest', false, () => app.store.dispatch(login.initiate(asAnna))],
  ])('never reaches %s', async (_, hasLeft, follow) => {
    if (hasLeft) app.store.dispatch(AuthenticationService.resetAdHocState());
    await follow().unwrap();
    // Even the profile that was still subscribed has to go once somebody else signs in.
    expect(answered()).toEqual(['getLocationByEvseIdentifier']);
    expect(app.store.getState().session.activeSessionEvseErrorCode).toBeUndefined();
  });
});

// Were the failed switch-off repeated after the switch-on, auto top-up would end up off although
// it was last turned on. `initiate` only makes a thunk, so this table needs no `app`.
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
  const held = await control.hold({ verb: 'GET', path: '/app/profile', status: 503 });
  const profile = read('getProfile');
  await held.reached();
  store.dispatch(AuthenticationService.resetAdHocState());
  await held.letGo();
  // The 503 itself comes back. A retry without a token could be met with a 401, which
  // `rtkQueryErrorMiddleware` would take for a lost session and set `userUnAuth`.
  expect((await profile).error).toMatchObject({ response: { status: 503 } });
  expect(store.getState().globalErrors.userUnAuth).toBeFalsy();
});

test('consent that is held serves only the same address in the same country', () => {
  const anna = { email: 'anna@example.org', country: 'DE' };
  app.store.dispatch(askForTermConsent(anna));
  // Carries neither address nor country: the applicant can come only from the `askForTermConsent`
  // before it.
  app.store.dispatch(setTermConsent({ 1: true }));
  // Each of the other two differs in one field, so a match on address or country alone would fail.
  const applicants = [anna, { ...anna, email: 'ben@example.org' }, { ...anna, country: 'BG' }];
  expect(applicants.map((each) => selectTermConsent(app.store.getState(), each))).toEqual([
    { 1: true },
    undefined,
    undefined,
  ]);
});

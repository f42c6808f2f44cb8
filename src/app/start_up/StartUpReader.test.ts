import { buildConfiguration } from '@brand/buildConfiguration';

import { thisApp } from '@/app/backend/thisApp';
import { api } from '@/app/cache/api';
import { FRESH } from '@/app/cache/FRESH';
import { selectStartReads } from '@/app/first_reads/firstReads';
import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { type AppStore, createAppStore } from '@/app/store/createAppStore';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { TermsEndpoints } from '@/features/auth/data/terms/TermsEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';
import { keyValueStore } from '@/platform/key_value_store/KeyValueStore';

import { eventually } from '../../../test/eventually';
import { openApp, type TestApp } from '../../../test/openApp';
import { startUp } from './startUp';
import { StartUpReader } from './StartUpReader';

// Waits between tries would reach into the next test.
jest.mock('@/app/cache/pause', () => ({ pause: () => Promise.resolve() }));

let app: TestApp;
let store: AppStore;
let reader: StartUpReader;
let stop = () => undefined as void;

beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

beforeEach(async () => {
  await app.control.reset();
  Storage.clearAllKeys();
});
afterEach(() => {
  stop();
  app.sdk.removeToken();
});

const start = async () => {
  stop();
  store = createAppStore();
  await startUp(store.dispatch);
  reader = new StartUpReader(store);
  const stopReading = reader.follow();
  stop = () => {
    stopReading();
    store.dispatch(api.util.resetApiState());
  };
};

const settled = () =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (reader.isReading(store.getState())) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = store.subscribe(check);
    check();
  });

const code = () => reader.errorCode(store.getState());

const rememberSignIn = async (expiresAt = Date.now() + 3_600_000) => {
  const token = await app.holdToken();
  app.sdk.removeToken();
  Storage.set(StorageKeyEnum.AUTH_TOKEN, { ...token, expiresAt });
};

test('every read introduces the app, and a guest is no signed-in user', async () => {
  await rememberSignIn();
  Storage.set(StorageKeyEnum.IS_AD_HOC, true);
  Storage.set(StorageKeyEnum.USER_LOCALE, 'de-x-pelumo');
  Storage.set(StorageKeyEnum.OPERATOR_COUNTRY, 'DE');
  Storage.set(StorageKeyEnum.INTERNAL_APP_VERSION, '9.9');
  await app.control.forgetRequests();
  await start();
  await settled();
  expect([selectIsAuthenticated(store.getState()), selectIsAdHoc(store.getState())]).toEqual([false, true]);
  const [profile] = await app.control.requests('GET', '/app/profile');
  expect(profile).toMatchObject({
    status: 200,
    headers: {
      'accept-language': 'de',
      'x-internal-app-version': '9.9',
      'x-device-id': thisApp.deviceId,
      'x-platform': 'android',
      'x-mobile-app-bundle-id': thisApp.bundleId,
      'x-operator-country': 'DE',
    },
  });
});

test('all reads are under way at once, and only those that a signed-out user needs', async () => {
  await start();
  await settled();
  expect(code()).toBeUndefined();
  const paths = (await app.control.requests()).map(({ path }) => path);
  expect(paths).not.toContain('/app/profile');

  await rememberSignIn();
  await app.control.forgetRequests();
  await start();
  const statuses = selectStartReads(store.getState()).map(({ question }) => question.answer(store.getState()).status);
  expect(new Set(statuses)).toEqual(new Set(['pending']));
  expect(statuses).toHaveLength(13);
  await settled();
  expect(code()).toBeUndefined();
  expect((await app.control.requests()).map(({ verb, path }) => `${verb} ${path}`).sort()).toEqual([
    'GET /app/content',
    'GET /app/embedded-urls',
    'GET /app/personal/charge-points',
    'GET /app/profile',
    'GET /app/profile/payment_methods',
    'GET /app/session/ongoing',
    'GET /app/settings/global',
    'GET /app/settings/localization',
    'GET /app/settings/login-and-signup',
    'GET /app/settings/operator',
    'GET /app/settings/payments',
    'GET /app/settings/user',
    'GET /app/terms',
    'POST /app/upgrade-check',
  ]);
});

test.each([
  ['user', false],
  ['guest', true],
])('a remembered %s whom the backend no longer knows is signed out, and the start goes on', async (_, isGuest) => {
  await rememberSignIn(0);
  Storage.set(StorageKeyEnum.IS_AD_HOC, isGuest);
  await app.control.intervene({ verb: 'POST', path: '/app/oauth/token', status: 401, times: 5 });
  app.sdk.oauth2Client.RETRY_DELAY_BASE = 1;
  const codes = new Set<unknown>();
  await start();
  store.subscribe(() => void Promise.resolve().then(() => codes.add(code())));
  await settled();
  expect([selectIsAuthenticated(store.getState()), selectIsAdHoc(store.getState())]).toEqual([false, false]);
  // No error page, not even for a moment.
  expect(codes).toEqual(new Set([undefined]));
  expect(Storage.getKey(StorageKeyEnum.AUTH_TOKEN)).toBeNull();
});

describe('each failure has its code, and another try goes on from there', () => {
  beforeEach(async () => {
    await rememberSignIn();
    buildConfiguration.backendConfiguration.discover = { echoSubdomain: '' };
  });

  test.each([
    [101, 'GET', '/app/settings/operator'],
    [102, 'GET', '/app/terms'],
    [103, 'GET', '/app/settings/localization'],
    [104, 'GET', '/app/settings/global'],
    [105, 'GET', '/app/settings/login-and-signup'],
    [106, 'GET', '/app/profile'],
    [107, 'GET', '/app/settings/user'],
    [108, 'GET', '/app/settings/payments'],
    [109, 'GET', '/app/profile/payment_methods'],
    [110, 'POST', '/app/upgrade-check'],
    [111, 'GET', '/app/content'],
    [112, 'GET', '/app/personal/charge-points'],
    [114, 'GET', '/app/embedded-urls'],
  ])('%i: %s %s', async (expected, verb, path) => {
    // The profile is asked for three times before it counts as failed.
    await app.control.intervene({ verb, path, status: 500, times: expected === 106 ? 3 : 1 });
    await start();
    await settled();
    expect(code()).toBe(expected);
    reader.readFailedAgain();
    expect(code()).toBeUndefined();
    await settled();
    expect(code()).toBeUndefined();
  });

  test('115: the list of developers’ servers', async () => {
    buildConfiguration.backendConfiguration.discover = { echoSubdomain: 'echo', endpoint: `${app.url}/nowhere` };
    await start();
    await settled();
    expect(code()).toBe(115);
    buildConfiguration.backendConfiguration.discover.endpoint = `${app.url}/api/v1/app/countries`;
    reader.readFailedAgain();
    await settled();
    expect(code()).toBeUndefined();
  });

  test('of two, the lower code shows, then the other; what may fail has none', async () => {
    await app.control.intervene({ verb: 'GET', path: '/app/settings/user', status: 500, times: 2 });
    await app.control.intervene({ verb: 'GET', path: '/app/terms', status: 500 });
    await app.control.intervene({ verb: 'GET', path: '/app/session/ongoing', status: 500 });
    await start();
    await settled();
    expect(code()).toBe(102);
    reader.readFailedAgain();
    await settled();
    expect(code()).toBe(107);
    reader.readFailedAgain();
    await settled();
    expect(code()).toBeUndefined();
  });

  test('a required upgrade is an answer, whatever else the backend refuses to this version', async () => {
    await app.control.intervene({ verb: 'POST', path: '/app/upgrade-check', status: 426, body: { storeLinks: {} } });
    for (const path of ['/app/settings/operator', '/app/content'])
      await app.control.intervene({ verb: 'GET', path, status: 426 });
    await start();
    await settled();
    expect(code()).toBeUndefined();
  });
});

test.each(['{"accessToken":', '7', '"xx"', '[]', 'null', '{}'])('%s under every key stops nothing', async (text) => {
  Object.values(StorageKeyEnum).forEach((key) => keyValueStore.write(key, text));
  await start();
  await settled();
  expect(code()).toBeUndefined();
});

test('after a refresh of the token the terms are read again: till then they may be a visitor’s', async () => {
  await rememberSignIn();
  await start();
  await settled();
  await app.control.forgetRequests();
  await app.control.expireTokens();
  await store.dispatch(ProfileEndpoints.endpoints.getProfile.initiate(undefined, FRESH));
  await eventually(async () => expect(await app.control.requests('GET', '/app/terms')).toHaveLength(1));
});

test('… also while a visitor’s are still on their way', async () => {
  await rememberSignIn();
  const asVisitor = await (await fetch(`${app.url}/api/v1/app/terms`)).json();
  const slow = await app.control.hold({ verb: 'GET', path: '/app/terms', status: 200, body: asVisitor });
  const read = () => TermsEndpoints.endpoints.getTerms.select()(store.getState()).data ?? [];
  await start();
  await slow.reached();
  await app.control.expireTokens();
  await store.dispatch(ProfileEndpoints.endpoints.getProfile.initiate(undefined, FRESH));
  await slow.letGo();
  await eventually(() => expect(read().some(({ consent_required }) => !consent_required)).toBe(true));
});

test('a token that has run out by this device’s clock has nobody wait for the terms twice', async () => {
  await rememberSignIn(0);
  await app.control.forgetRequests();
  await start();
  await settled();
  expect(await app.control.requests('GET', '/app/terms')).toHaveLength(1);
});

import { configureStore } from '@reduxjs/toolkit';

import { getMobileSDK, initializeMobileSDK } from '@/app/backend/mobileSdk';
import { api } from '@/app/cache/api';
import type { AppDispatch } from '@/app/state/AppDispatch';
import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';

import { setTermsAccepted, termsAndPoliciesReducer } from '../terms/termsAndPoliciesSlice';
import { AuthenticationService } from './AuthenticationService';
import {
  authenticationReducer,
  setIsAdHoc,
  setIsAuthenticated,
  setIsAuthenticationSkipped,
  setSsoDetails,
} from './authenticationSlice';

const asked: string[] = [];
const { getOwn, getOfEveryone } = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getOwn: build.query<string, void>({
      queryFn: () => ({ data: `own ${asked.push('own')}` }),
      providesTags: ['Profile'],
    }),
    getOfEveryone: build.query<string, void>({
      queryFn: () => ({ data: `public ${asked.push('public')}` }),
      providesTags: ['Currency'],
      extraOptions: { outlastsUser: true },
    }),
  }),
}).endpoints;

const token = { accessToken: 'a', refreshToken: 'r', expiresAt: 1 };
const ssoDetails = { type: 'auth0', loginUrl: 'tenant', clientId: 'id' } as const;

const open = () =>
  configureStore({
    reducer: { authentication: authenticationReducer, termsAndPolicies: termsAndPoliciesReducer, api: api.reducer },
    middleware: (defaults) => defaults().concat(api.middleware),
  });
let store: ReturnType<typeof open>;
let dispatch: AppDispatch;

beforeAll(initializeMobileSDK);
beforeEach(() => {
  store = open();
  dispatch = store.dispatch as AppDispatch;
  Storage.clearAllKeys();
  Object.values(StorageKeyEnum).forEach((key) => Storage.set(key, 'kept'));
  AuthenticationService.setAuthenticated(token, dispatch, 'google');
});
afterEach(() => void dispatch(api.util.resetApiState()));

const keptKeys = () => Object.values(StorageKeyEnum).filter((key) => Storage.getKey(key) !== null);
const deviceKeys = [
  'user.locale',
  'dev.deploys',
  'dev.server',
  'dev.endpoint',
  'dev.endpoints',
  'dev.broadcast',
  'backend.config',
  'operator.country',
  'push_notifications.permission_status',
  'transfers.under_way',
  'purchases.under_way',
];

test('a token that is taken over is held, stored, and known by its provider', () => {
  expect([getMobileSDK().getToken(), AuthenticationService.getAuthToken()]).toEqual([token, token]);
  expect([store.getState().authentication.provider, AuthenticationService.getProvider()]).toEqual(['google', 'google']);
  AuthenticationService.setAuthenticated(token, dispatch, null);
  expect([store.getState().authentication.provider, AuthenticationService.getProvider()]).toEqual([null, 'google']);
});

test('after a sign-out only the device remembers something', () => {
  dispatch(setIsAuthenticated(true));
  dispatch(setTermsAccepted(true));
  dispatch(setSsoDetails(ssoDetails));
  dispatch(AuthenticationService.resetAppState());
  expect(getMobileSDK().getToken()).toBeNull();
  expect(keptKeys().sort()).toEqual([...deviceKeys].sort());
  expect(store.getState().authentication).toMatchObject({ isAuthenticated: false, provider: null, ssoDetails });
  expect(store.getState().termsAndPolicies.hasAcceptedTerms).toBe(false);
});

test('answers that were the user’s go, also from the screen, and are not asked for again', async () => {
  await dispatch(getOwn.initiate());
  await dispatch(getOfEveryone.initiate());
  asked.length = 0;
  dispatch(AuthenticationService.resetAppState());
  expect(getOwn.select()(store.getState()).data).toBeUndefined();
  expect(getOfEveryone.select()(store.getState()).data).toBe('public 2');
  await Promise.all(dispatch(api.util.getRunningQueriesThunk()));
  expect(asked).toEqual(['public']);
});

test('a guest’s charging ends without touching what was read or accepted', async () => {
  await dispatch(getOwn.initiate());
  dispatch(setIsAdHoc(true));
  dispatch(setIsAuthenticationSkipped(true));
  dispatch(AuthenticationService.resetAdHocState());
  expect(getMobileSDK().getToken()).toBeNull();
  expect(keptKeys().sort()).toEqual([...deviceKeys, 'legacy.auth.token.migrated', 'terms_accepted'].sort());
  expect(store.getState().authentication).toMatchObject({ isAdHoc: false, isAuthenticationSkipped: true });
  expect(getOwn.select()(store.getState()).data).toMatch('own');
});

test.each([{ refreshToken: undefined }, { refreshToken: '' }, { expiresAt: undefined }])(
  'a stored token with %p counts as none',
  (gap) => {
    Storage.set(StorageKeyEnum.AUTH_TOKEN, { ...token, ...gap });
    expect(AuthenticationService.getAuthToken()).toBeNull();
  },
);

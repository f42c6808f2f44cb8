import { setImmediate } from 'node:timers/promises';

import { api } from '@/app/cache/api';
import type { AuthToken } from '@/backend_client';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { AuthStorage } from '@/features/auth/data/state/AuthStorage';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { loginAsAdHoc } from './loginAsAdHoc';

let app: TestApp;
let accountToken: AuthToken;

const isUnderWay = (name: string) => {
  const { queries, mutations } = app.store.getState()[api.reducerPath];
  return Object.values({ ...queries, ...mutations }).some(
    (request) => request?.endpointName === name && request.status === 'pending',
  );
};

beforeAll(async () => {
  app = await openApp();
  accountToken = await app.holdToken();
});
beforeEach(() => app.store.dispatch(AuthenticationService.resetAppState()));
afterAll(() => app.close());

test.each(['getInvoiceDetails', 'adHocLogin', 'getProfile'])('who signs in during %s keeps the token', async (name) => {
  const login = app.store.dispatch(loginAsAdHoc());
  while (!isUnderWay(name)) await setImmediate();
  // As a sign-in does it, long before the store calls it done.
  AuthenticationService.setToken(accountToken);
  AuthStorage.setIsAdHoc(false);

  expect(await login).toBe(false);
  expect([app.sdk.getToken(), AuthenticationService.getAuthToken()]).toEqual([accountToken, accountToken]);
  expect(AuthenticationService.getIsAdHoc()).toBeFalsy();
});

test('a guest whose profile fields can’t be read is none', async () => {
  await app.control.intervene({ verb: 'GET', path: '/app/settings/user', status: 500, times: 6 });

  expect(await app.store.dispatch(loginAsAdHoc())).toBe(false);
  expect(app.sdk.getToken()).toBeNull();
}, 20_000);

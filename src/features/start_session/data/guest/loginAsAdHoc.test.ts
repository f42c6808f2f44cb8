import { setImmediate } from 'node:timers/promises';

import { api } from '@/app/cache/api';
import type { AuthToken } from '@/backend_client';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { selectIsAdHoc, setIsAdHoc } from '@/features/auth/data/state/authenticationSlice';
import { AuthStorage } from '@/features/auth/data/state/AuthStorage';

import { eventually } from '../../../../../test/eventually';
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
beforeEach(async () => {
  await app.control.reset();
  app.store.dispatch(AuthenticationService.resetAppState());
});
afterAll(() => app.close());

test.each(['getInvoiceDetails', 'adHocLogin', 'getProfile'])(
  'a user who signs in during %s keeps the token',
  async (name) => {
    const login = app.store.dispatch(loginAsAdHoc());
    while (!isUnderWay(name)) await setImmediate();
    // What a sign-in does long before the store says "signed in".
    AuthenticationService.setToken(accountToken);
    AuthStorage.setIsAdHoc(false);

    expect(await login).toBe(false);
    expect([app.sdk.getToken(), AuthenticationService.getAuthToken()]).toEqual([accountToken, accountToken]);
    expect(AuthenticationService.getIsAdHoc()).toBeFalsy();
  },
);

test('a guest whose profile fields can’t be read isn’t signed in', async () => {
  await app.control.intervene({ verb: 'GET', path: '/app/settings/user', status: 500, times: 6 });

  expect(await app.store.dispatch(loginAsAdHoc())).toBe(false);
  await eventually(() => expect(app.sdk.getToken()).toBeNull());
}, 20_000);

test.each([
  ['sign-in', { verb: 'POST', path: '/app/oauth/token' }],
  ['profile', { verb: 'GET', path: '/app/profile' }],
])(
  'a guest with a bill to pay stays where the %s of their next start fails',
  async (_, request) => {
    expect(await app.store.dispatch(loginAsAdHoc())).toBe(true);
    app.store.dispatch(setIsAdHoc(true));
    const session = { id: '1', paymentStatus: 'failed', amountDue: 0.85 };
    await app.control.intervene({ verb: 'GET', path: '/app/session/unpaid', status: 200, body: { session }, times: 9 });
    await app.control.intervene({ ...request, status: 503, times: 9 });

    expect(await app.store.dispatch(loginAsAdHoc())).toBe(false);
    await Promise.all(app.store.dispatch(api.util.getRunningQueriesThunk()));
    expect([app.sdk.getToken() !== null, selectIsAdHoc(app.store.getState())]).toEqual([true, true]);
  },
  20_000,
);

/*
 * Takes a user in and out of the app through the real hooks, store and endpoints, with a
 * controllable backend that can hold a request, fail it or lose its answer. The tests share one
 * app, so each begins with `open`, which resets the state and the backend and mounts the hooks
 * afresh. What counts is what the user ends up with: signed in or not, and which failure is told.
 */
import { act } from 'react';

import { api } from '@/app/cache/api';
import { selectErrorsState } from '@/app/state/globalErrors';
import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { LoginGrantTypeEnum } from '@/backend_client';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { eventually } from '../../../../test/eventually';
import { openApp, type TestApp } from '../../../../test/openApp';
import { runHook } from '../../../../test/runHook';
import { AuthEndpoints } from './AuthEndpoints';
import { useLogin } from './login/useLogin';
import { useLogout } from './logout/useLogout';
import { useRegister } from './register/useRegister';
import { AuthenticationService } from './state/AuthenticationService';
import { selectIsAuthenticated } from './state/authenticationSlice';

/**
 * Jest lifts the mock below above the imports and lets its factory use outside variables only when
 * their names begin with "mock".
 */
const mockLeaving = new Set<() => void>();
jest.mock('@/app/routes/useOnGoingBack', () => ({
  useOnGoingBack: (run: () => void) => void mockLeaving.add(run),
}));
/**
 * Stands for going back: it runs the callbacks that the hooks have registered for it.
 */
const closeScreen = () => mockLeaving.forEach((run) => run());

const onFailure = jest.fn();
/**
 * The registration is kept apart because its `error` and `isLoading` would otherwise overwrite
 * those of the login.
 */
const useAccount = () => ({ ...useLogin(), ...useLogout(onFailure), registration: useRegister() });

let app: TestApp;
let account: Awaited<ReturnType<typeof runHook<ReturnType<typeof useAccount>>>>;
beforeAll(async () => {
  app = await openApp();
});
afterEach(() => account.unmount());
afterAll(() => app.close());

const open = async () => {
  onFailure.mockClear();
  app.store.dispatch(AuthenticationService.resetAppState());
  await app.control.reset();
  account = await runHook(app, useAccount);
  // Forgets the first reads of every screen, which don't belong to the sign-in.
  await act(() => Promise.all(app.store.dispatch(api.util.getRunningQueriesThunk())));
  // Comes after the running queries have ended, else their requests would be counted among those
  // of the sign-in.
  await app.control.forgetRequests();
};

const isSignedIn = () => selectIsAuthenticated(app.store.getState());
const profile = () => ProfileEndpoints.endpoints.getProfile.select()(app.store.getState()).data;
const anna = (password: string) => ({
  grantType: LoginGrantTypeEnum.Password,
  data: { email: 'anna@charge.demo', password },
});

test('in with a password, asking for nothing twice, and out without a trace', async () => {
  await open();
  expect(await act(() => account.current.login(anna('Charge-2026')))).toBe(true);
  expect([isSignedIn(), account.current.isLoading, account.current.error]).toEqual([true, false, null]);
  expect(profile()).toMatchObject({ email: 'anna@charge.demo' });
  const asked = (await app.control.requests()).map(({ verb, path }) => `${verb} ${path}`);
  // Keeps the requests that appeared earlier in the list: for a, b, a the third has index 2 but is
  // first found at 0. An empty result means that nothing was asked twice.
  expect(asked.filter((request, index) => asked.indexOf(request) !== index)).toEqual([]);

  await act(() => account.current.handleLogout());
  expect([isSignedIn(), profile(), onFailure.mock.calls]).toEqual([false, undefined, []]);
  expect(Storage.getKey(StorageKeyEnum.AUTH_TOKEN)).toBeNull();
});

test('a failure after the sign-out is told neither to that user nor to the next', async () => {
  await open();
  await act(() => account.current.login(anna('Charge-2026')));
  // Holds back the failing answer, so that the next user can sign in while the sign-out is still
  // waiting for it.
  const settings = await app.control.hold({ verb: 'GET', path: '/app/settings/operator', status: 500 });
  await act(async () => {
    const leaving = account.current.handleLogout();
    // Makes sure that the sign-out has come as far as this request before the next sign-in begins.
    await settings.reached();
    expect(await account.current.login(anna('Charge-2026'))).toBe(true);
    await settings.letGo();
    // The failure must have run its course before the expectation below means anything.
    await leaving;
  });
  expect(onFailure).not.toHaveBeenCalled();
});

test('a wrong password shows what the backend says, until the next try', async () => {
  await open();
  expect(await act(() => account.current.login(anna('wrong')))).toBe(false);
  expect(account.current.error).toEqual({ message: 'These sign-in details are not right.' });
  // Clears the message without another request, as the next try does.
  act(() => account.current.reset());
  expect([account.current.hasError, isSignedIn()]).toEqual([false, false]);
});

test('leaving the screen ends its sign-in, however often it was pressed, and none begins after that', async () => {
  await open();
  const token = await app.control.hold({ verb: 'POST', path: '/app/oauth/token' });
  const login = () => account.current.login(anna('Charge-2026'));
  await act(async () => {
    // Not awaited, so that the second press falls into the running sign-in and is turned away with
    // false.
    const first = login();
    expect(await login()).toBe(false);
    await token.reached();
    closeScreen();
    // The answer is still held at this point, so it is the leaving that ends the sign-in.
    expect(await first).toBe(false);
  });
  // Now the token's answer may arrive, and it must no longer sign anyone in.
  await token.letGo();
  // A late answer to a new password would call `login` after the screen is gone.
  expect(await act(login)).toBe(false);
  expect(isSignedIn()).toBe(false);
});

test('a new link can be sent after a code whose answer was lost', async () => {
  await open();
  const { getLoginAndSignupSettings } = SettingsEndpoints.endpoints;
  const link = () => getLoginAndSignupSettings.select()(app.store.getState()).data?.activeLoginLink;
  await act(() => app.store.dispatch(AuthEndpoints.endpoints.createLoginLink.initiate('anna@charge.demo')));
  // The newest message holds the code that was just asked for.
  const loginLinkCode = (await app.control.messages()).at(-1)?.code;
  await app.control.intervene({ verb: 'POST', path: '/app/oauth/token', loseAnswer: true });
  expect(await act(() => account.current.login({ grantType: LoginGrantTypeEnum.Pin, loginLinkCode }))).toBe(false);
  // A lifetime of 0 minutes marks the link as used up, so another can be asked for. The settings
  // may change only after `login` has answered, hence the repeated look.
  await act(() => eventually(() => expect(link()).toMatchObject({ email: 'anna@charge.demo', lifetimeInMinutes: 0 })));
});

test('a new account is in at once, also when nobody hears of it; offline nobody gets out, and an ended session keeps nobody in', async () => {
  await open();
  // The account is made but its answer never arrives, so the user gets in through the password
  // sign-in that `useRegister` falls back on.
  await app.control.intervene({ verb: 'POST', path: '/app/profile/register', loseAnswer: true });
  await act(() => account.current.registration.register({ email: 'new@charge.demo', password: 'Charge-2026' }));
  expect([isSignedIn(), account.current.registration.isLoading]).toEqual([true, false]);
  await app.control.intervene({ verb: 'POST', path: '/app/logout', loseAnswer: true });
  await act(() => account.current.handleLogout());
  // When the sign-out isn't confirmed, the user stays in and is told so once.
  expect([isSignedIn(), onFailure.mock.calls.length]).toEqual([true, 1]);

  // By now the backend has ended the session.
  app.sdk.removeToken();
  await act(() => account.current.handleLogout());
  // The count is still 1: the second sign-out succeeds without telling of a failure.
  expect([isSignedIn(), onFailure.mock.calls.length]).toEqual([false, 1]);
  // The ended session mustn't leave a global error behind either, as the user wanted to go.
  expect(selectErrorsState(app.store.getState()).userUnAuth).toBeUndefined();
});

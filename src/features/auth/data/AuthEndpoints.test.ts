import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { type ActiveLoginLink, backendClock, LoginGrantTypeEnum } from '@/backend_client';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { getRemainingSeconds } from '@/shared/formatting/getRemainingSeconds';

import { openApp, type TestApp } from '../../../../test/openApp';
import { AuthEndpoints } from './AuthEndpoints';
import { leaveAccount } from './logout/leaveAccount';
import { AuthenticationService } from './state/AuthenticationService';
import { AuthStorage } from './state/AuthStorage';

const { login, adHocLogin, register, logout, createLoginLink, forgotPassword, resetPassword, profileExists } =
  AuthEndpoints.endpoints;
const ANNA = 'anna@charge.demo';
const PASSWORD = 'Charge-2026';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(() => {
  Storage.clearAllKeys();
  return app.control.reset();
});
afterAll(() => app.close());

const withPassword = (email: string, password: string) =>
  app.store.dispatch(
    login.initiate({ grantType: LoginGrantTypeEnum.Password, loginType: 'password', data: { email, password } }),
  );

test('a password lets in, and no longer as a guest', async () => {
  await app.store.dispatch(adHocLogin.initiate());
  expect([AuthStorage.getIsAdHoc(), AuthStorage.getProvider()]).toEqual([true, null]);
  expect(await withPassword(ANNA, PASSWORD)).toEqual({ data: { isAuthenticated: true } });
  expect([AuthStorage.getIsAdHoc(), AuthStorage.getProvider()]).toEqual([false, 'password']);
  expect(await app.sdk.profile().getProfile({})).toMatchObject({ email: ANNA });
});

test('a refusal brings the backend’s words, no answer none', async () => {
  const refused = await withPassword(ANNA, 'wrong');
  expect(refused.error).toMatchObject({ response: { status: 400, data: { message: expect.any(String) } } });

  await app.control.intervene({ verb: 'POST', path: '/app/oauth/token', loseAnswer: true });
  const lost = await withPassword(ANNA, PASSWORD);
  expect(lost.error).toMatchObject({ code: expect.any(String) });
  expect(lost.error).not.toHaveProperty('response');
});

test('a provider who vouches for nobody gives no token', async () => {
  const { error } = await app.store.dispatch(login.initiate({ loginType: 'tuvo' }));
  expect(error).toEqual({ message: 'Something went wrong please try again later' });
});

test('a new account is signed in; a taken address says so under its field', async () => {
  Storage.set(StorageKeyEnum.IS_AD_HOC, true);
  const account = { email: 'new@charge.demo', password: PASSWORD, terms: { 11: true } };
  expect(await app.store.dispatch(register.initiate(account))).toEqual({ data: { isAuthenticated: true } });
  expect([AuthStorage.getIsAdHoc(), AuthStorage.getProvider()]).toEqual([false, 'password']);

  const { error } = await app.store.dispatch(register.initiate({ email: ANNA, password: PASSWORD }));
  expect(error).toMatchObject({ response: { status: 422, data: { errors: { email: [expect.any(String)] } } } });
});

test.each([
  [ANNA, true],
  ['nobody@charge.demo', false],
])('%s has an account: %s', async (email, exists) => {
  expect(await app.store.dispatch(profileExists.initiate({ email }))).toEqual({ data: exists });
});

test.each([
  [-60, 'a date'],
  [60, 'a date'],
  [-60, 'no date that may be read'],
  [60, 'no date that may be read'],
  [14, 'no date that may be read'],
])('on a device whose clock is %i minutes off, a link lasts as long as its code, with %s', async (minutes, date) => {
  // Forgets what earlier tests have told about the backend's clock.
  backendClock.compare(new Date(), Date.now());
  if (date !== 'a date') jest.spyOn(backendClock, 'compare').mockImplementationOnce(() => {});
  const { getLoginAndSignupSettings } = SettingsEndpoints.endpoints;
  app.sdk.removeToken();
  const now = Date.now.bind(Date);
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
  const leftOf = (link?: ActiveLoginLink | null) => getRemainingSeconds(link?.createdAt, link?.lifetimeInMinutes);
  const onceSent = leftOf((await app.store.dispatch(createLoginLink.initiate(ANNA))).data);
  // Reads the link again, as another start of the app does.
  const { data: settings } = await app.store.dispatch(
    getLoginAndSignupSettings.initiate(undefined, { forceRefetch: true }),
  );
  const secondsLeft = [onceSent, leftOf(settings?.activeLoginLink)];
  clock.mockRestore();
  for (const seconds of secondsLeft) expect(Math.abs(15 * 60 - seconds)).toBeLessThan(10);
});

test('the link that was just sent is known everywhere, and its code lets in', async () => {
  const { getLoginAndSignupSettings } = SettingsEndpoints.endpoints;
  const { data: before } = await app.store.dispatch(getLoginAndSignupSettings.initiate());
  const { data: link } = await app.store.dispatch(createLoginLink.initiate(ANNA));
  expect(link).toMatchObject({ email: ANNA });
  expect(getLoginAndSignupSettings.select()(app.store.getState()).data).toEqual({ ...before, activeLoginLink: link });

  const code = (await app.control.messages()).at(-1)?.code;
  const pin = { grantType: LoginGrantTypeEnum.Pin, loginLinkCode: code };
  expect(await app.store.dispatch(login.initiate(pin))).toEqual({ data: { isAuthenticated: true } });
});

test('a forgotten password makes way for a new one', async () => {
  await app.store.dispatch(forgotPassword.initiate({ email: ANNA }));
  const token = (await app.control.messages()).at(-1)?.link?.split('/').at(-1) ?? '';
  const password = 'Another-2026';
  const reset = { email: ANNA, password, password_confirmation: password, token };
  expect(await app.store.dispatch(resetPassword.initiate(reset))).toHaveProperty('data');
  expect(await withPassword(ANNA, password)).toHaveProperty('data');
  expect((await app.store.dispatch(resetPassword.initiate(reset))).error).toMatchObject({ response: { status: 422 } });
});

test('a user whose sign-out doesn’t reach the backend stays signed in', async () => {
  await withPassword(ANNA, PASSWORD);
  const leave = () => app.store.dispatch(logout.initiate({ providerServiceLogout: () => leaveAccount('password') }));
  await app.control.intervene({ verb: 'POST', path: '/app/logout', status: 500, body: {} });
  expect(await leave()).toHaveProperty('error');
  expect(AuthStorage.getAuthToken()).not.toBeNull();
  expect(await leave()).toEqual({ data: 'Successfully logged out' });
  expect([AuthStorage.getAuthToken(), app.sdk.getToken()]).toEqual([null, null]);
});

test('a sign-out that ends late leaves the next user alone', async () => {
  await withPassword(ANNA, PASSWORD);
  const providerServiceLogout = async () => {
    app.store.dispatch(AuthenticationService.resetAppState());
    await withPassword(ANNA, PASSWORD);
  };
  await app.store.dispatch(logout.initiate({ providerServiceLogout }));
  expect(AuthStorage.getAuthToken()).not.toBeNull();
});

/*
 * Tests signing in, signing out and account changes against a real local backend over HTTP. The
 * control client resets the state and reads the e-mails and text messages that the backend would
 * have sent, which is where the tests get their links and codes. The backend is started once and
 * shared, so each test depends on the reset before it and not on the tests around it.
 */
import { SDK, type HttpError } from '@/backend_client';
import { createControlClient, type ControlClient } from '../controlClient';
import { createLocalBackend, type LocalBackend } from '../createLocalBackend';
import { driveAs } from '../testing/driveAs';

let backend: LocalBackend;
let control: ControlClient;
let sdk: SDK;

// Starting the backend once saves time; control has to be on for the reset and the mailbox.
beforeAll(async () => {
  backend = await createLocalBackend({ control: true, quiet: true });
  control = createControlClient(backend.url);
});
afterAll(() => backend.close());
beforeEach(async () => {
  // The reset comes first, and the new SDK then starts without the token of the test before.
  await control.reset();
  sdk = new SDK(backend.url, { clientId: 'app', clientSecret: 'secret' }).setDeviceId('phone');
});

/**
 * Asks the backend who the current token belongs to, which proves a sign-in better than the mere
 * lack of an error.
 */
const whoAmI = async () => (await sdk.profile().getProfile({})).email;
/**
 * Turns a refusal into its status, so that a test can compare it instead of catching an error. Any
 * success counts as 200.
 */
const statusOf = (request: Promise<unknown>) =>
  request.then(
    () => 200,
    (error: HttpError) => error.response?.status,
  );

test('a login link and the code in the same e-mail each sign in once', async () => {
  await sdk.registration().createLoginLink({ payload: { email: 'ben@charge.demo' } });
  expect((await sdk.settings().getSettingLoginAndSignup({})).activeLoginLink).toMatchObject({ lifetimeInMinutes: 15 });
  const [message] = await control.messages();
  // The token is the last part of the link, after the page's path.
  const link = message?.link?.split('/page/login-link/')[1] ?? '';

  await sdk.acquireLoginLinkToken(link);
  expect(await whoAmI()).toBe('ben@charge.demo');
  // Using the link must also clear the device's active link, or the app would go on offering it.
  expect((await sdk.settings().getSettingLoginAndSignup({})).activeLoginLink).toBeNull();
  // A spent link finds no user, which the token request answers with 400.
  expect(await statusOf(sdk.acquireLoginLinkToken(link))).toBe(400);
  // The code is a pass of its own, so it still works after the link was used.
  await sdk.acquireOtpCodeToken(message?.code ?? '');
  expect(await whoAmI()).toBe('ben@charge.demo');
});

test('the operator’s own pages hand a user over: single sign-on and sign-up', async () => {
  // fetch follows the redirects, so the final URL is the page that carries the code for the app.
  const returned = new URL((await fetch(`${backend.url}/identity/102`)).url);
  expect(returned.pathname).toBe('/identity/done');
  await sdk.loginGrantType(returned.searchParams.get('code') ?? '', 'third-party', 'tuvo', 'DE');
  expect(await whoAmI()).toBe('ben@charge.demo');

  const page = await (await fetch(`${backend.url}/sign-up?email=eve@charge.demo`)).text();
  // The page holds the nonce as 32 hexadecimal digits; the pattern takes the first such run after
  // the word.
  await sdk.acquireNonceToken(/nonce.*?([\da-f]{32})/.exec(page)?.[1] ?? '');
  expect(await whoAmI()).toBe('eve@charge.demo');
  // An address that already has an account gets no nonce, so the sign-up page can't be used to
  // enter it.
  expect(await (await fetch(`${backend.url}/sign-up?email=anna@charge.demo`)).text()).not.toContain('nonce');
});

test('a device gets its earlier guest back, and another device another one', async () => {
  const guest = async (device: string) => {
    await sdk.setDeviceId(device).acquireAdHocToken('');
    return (await sdk.profile().getProfile({})).id;
  };
  // The order shows both halves: the tablet gets another guest, and the phone then still finds its
  // first one.
  const first = await guest('phone');
  expect(await guest('tablet')).not.toBe(first);
  expect(await guest('phone')).toBe(first);
});

test('a refresh token works once, and not after signing out', async () => {
  const { refreshToken = '' } = (await driveAs(backend.url, 'anna')).getToken() ?? {};
  // Sends the request by hand, so that the test decides which refresh token is used and can read
  // the raw answer.
  const refresh = async (token: string) => {
    const body = { client_id: 'app', client_secret: 'secret', grant_type: 'refresh_token', refresh_token: token };
    const answer = await fetch(`${backend.url}/api/v1/app/oauth/token`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    return { status: answer.status, ...((await answer.json()) as { access_token?: string; refresh_token?: string }) };
  };
  const next = await refresh(refreshToken);
  expect(next.status).toBe(200);
  // The first refresh spent this token, so using it again is refused.
  expect((await refresh(refreshToken)).status).toBe(401);

  await fetch(`${backend.url}/api/v1/app/logout`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${next.access_token}` },
  });
  // Signing out with the access token has to end the unused refresh token that was issued with it.
  expect((await refresh(next.refresh_token ?? '')).status).toBe(401);
});

test('a link for a new password survives a mistyped address, and works once', async () => {
  await sdk.registration().createProfileForgottenPassword({ payload: { email: 'ben@charge.demo' } });
  const token = (await control.messages())[0]?.link?.split('/reset/')[1] ?? '';
  // Both passwords match unless the second argument says otherwise, so each call below varies one
  // thing.
  const reset = (email: string, password_confirmation = 'Other-2026') =>
    statusOf(
      sdk
        .registration()
        .createPasswordReset({ payload: { email, password: 'Other-2026', password_confirmation, token } }),
    );
  // The two failing calls come before the good one on purpose: neither a wrong address nor
  // differing passwords may use up the token.
  expect(await reset('anna@charge.demo')).toBe(422);
  expect(await reset('ben@charge.demo', 'Other-2027')).toBe(422);
  expect(await reset('ben@charge.demo')).toBe(200);
  // Now the token is spent, so the very same request fails.
  expect(await reset('ben@charge.demo')).toBe(422);
  // Signing in with the new password is the last check; a refusal would reject and fail the test.
  await sdk.acquireToken('ben@charge.demo', 'Other-2026');
});

test('a changed e-mail address or phone number gets a code, which confirms it', async () => {
  const ben = await driveAs(backend.url, 'ben');
  const change = { email: 'ben2@charge.demo', phone: '+4915112345678' };
  await ben.profile().updateProfile({ payload: { ...change, firstName: 'Ben' } });
  const messages = await control.messages();
  // The order counts, since the code for the phone is read from the second message below.
  expect(messages.map(({ to }) => to)).toEqual([change.email, change.phone]);
  await ben.profile().createProfileVerify({ payload: { type: 'phone', code: messages[1]?.code ?? '' } });
  // Only the phone was confirmed, so the new e-mail address must still be unverified.
  expect(await ben.profile().getProfile({})).toMatchObject({
    email_verified_at: null,
    phone_verified_at: expect.any(String),
  });
});

test('an account stays while its car charges or is about to', async () => {
  const anna = await driveAs(backend.url, 'anna');
  // Holding the session in this state keeps it from going on to charge, so the deletion is tried
  // while the car is only about to.
  await control.holdSessions('starting');
  await anna.sessions().createSessionStart({ payload: { evseId: 20_001, paymentMethodId: 201 } });
  expect(await statusOf(anna.profile().deleteProfile({}))).toBe(422);
});

test('an account is registered once, and its e-mail address is confirmed by its link', async () => {
  const register = () => sdk.register('new@charge.demo', 'Charge-2026', 'DE', { 11: true }, 'en');
  await register();
  expect(await statusOf(register())).toBe(422);
  // The consent to term 11 given at registration must be remembered, so it isn't asked for again.
  expect((await sdk.content().getTerms()).find(({ version_id }) => version_id === 11)?.consent_required).toBe(false);

  await sdk.profile().createProfileResendCode({ payload: { type: 'email' } });
  // Registering has already sent a message, so the resent one is the last in the list.
  const message = (await control.messages()).at(-1);
  expect((await fetch(message?.link ?? '')).status).toBe(200);
  // Opening the link a second time must still succeed, unlike a login link, which works once.
  expect((await fetch(message?.link ?? '')).status).toBe(200);
  expect((await sdk.profile().getProfile({})).email_verified_at).toEqual(expect.any(String));
});

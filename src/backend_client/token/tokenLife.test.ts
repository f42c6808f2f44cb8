/*
 * Runs the SDK against a local HTTP server that plays the backend, and checks how tokens are
 * obtained, refreshed, shared between tabs and dropped. The tests steer the server through the
 * shared `backend` object: they queue refusals, or hook in an action that happens while a refresh
 * is waiting for its answer. They then compare the outcome of a call with the requests that the
 * server received and the tokens that were saved. The shared state is reset and a new server
 * started before each test, so the tests must not run at the same time.
 */
import type { AuthToken } from './OAuth2Client';
import { SDK } from '../SDK';
import { type ReceivedRequest, startTestServer, type TestServer } from '../http/testServer';

/**
 * Refreshes and sign-in grants share this line, so `answer` counts both as refreshes and takes
 * refusals from the same queue for both.
 */
const tokenLine = 'POST /api/v1/app/oauth/token';
const oneHour = 3_600_000;

/**
 * Leaves out `signedInAt`. A held and a stored token that are both made here therefore have the
 * same value, undefined, and count as one sign-in when the client looks for another tab's token.
 */
const tokenNamed = (name: string, expiresAt = Date.now() + oneHour): AuthToken => ({
  accessToken: `access ${name}`,
  refreshToken: `refresh ${name}`,
  expiresAt,
});

/** The backend's side: it knows one valid token and hands out the next one at each refresh. */
const backend = {
  server: undefined as unknown as TestServer,
  validName: 'A',
  refreshes: 0,
  refusesEveryToken: false,
  /** Statuses with which the next refreshes are refused. */
  refusals: [] as number[],
  // Awaited after the refresh is counted and before its answer is chosen, so whatever a test does
  // here happens while the client is still waiting.
  beforeRefreshAnswer: async (): Promise<void> => {},
};

const answer = async ({ line, headers }: ReceivedRequest): Promise<{ status?: number; body: unknown }> => {
  if (line === tokenLine) {
    backend.refreshes += 1;
    await backend.beforeRefreshAnswer();
    // Each refusal serves one request; once the queue is empty, refreshes succeed.
    const refusal = backend.refusals.shift();
    if (refusal) return { status: refusal, body: { message: 'refused' } };
    // The name grows with each success, from A to A+ to A++, so the access token that was valid
    // before is refused from then on.
    backend.validName = `${backend.validName}+`;
    const { accessToken, refreshToken } = tokenNamed(backend.validName);
    return { body: { access_token: accessToken, refresh_token: refreshToken, expires_in: 3600 } };
  }
  // The valid name starts as A, so a token named "old" is refused even if its time hasn't run out.
  return !backend.refusesEveryToken && headers.authorization === `Bearer access ${backend.validName}`
    ? { body: { id: 1 } }
    : { status: 401, body: { message: 'Unauthenticated.' } };
};

/**
 * `saved` collects what the client hands over for storing. `readSavedToken` stands for the storage
 * that another tab may have written to; the two aren't connected, so a test has to change the
 * stored token itself.
 */
const clientWith = (token: AuthToken | null, readSavedToken?: () => AuthToken | null) => {
  const saved: AuthToken[] = [];
  const save = async (newToken: AuthToken) => void saved.push(newToken);
  const sdk = new SDK(backend.server.url, { clientId: 'id', clientSecret: 'secret' }, token, save, readSavedToken);
  // Pauses double from this base. Five refusals have four pauses between them: 1 + 2 + 4 + 8 = 15
  // milliseconds here, but 15 seconds with the default of 1000.
  sdk.oauth2Client.RETRY_DELAY_BASE = 1;
  return { sdk, saved };
};

const apiRequests = () => backend.server.requests.filter(({ line }) => line !== tokenLine);

beforeEach(async () => {
  backend.server = await startTestServer(answer);
  Object.assign(backend, {
    validName: 'A',
    refreshes: 0,
    refusesEveryToken: false,
    refusals: [],
    beforeRefreshAnswer: async () => {},
  });
});
// Closes whichever server is held at the end, so a test that puts in another one has to close the
// first itself.
afterEach(() => backend.server.close());

/**
 * `allSettled` waits for all ten and keeps the failures, where `all` would stop at the first.
 */
const tenProfiles = (sdk: SDK) => Promise.allSettled(Array.from({ length: 10 }, () => sdk.profile().getProfile({})));

// With an expired token the requests wait for the refresh and go out once: 10. Otherwise all ten
// go out, get a 401 and are sent again: 20. A 401 that arrives after the refresh finds a newer
// token held and needs no refresh of its own.
test.each([
  ['the clock says that the token has expired', Date.now(), 10],
  ['only the backend knows that the token is dead', Date.now() + oneHour, 20],
])('ten requests at once cause one refresh and all succeed when %s', async (_, expiresAt, requestCount) => {
  const { sdk, saved } = clientWith(tokenNamed('old', expiresAt));
  const outcomes = await tenProfiles(sdk);
  expect(outcomes.map(({ status }) => status)).toEqual(Array(10).fill('fulfilled'));
  expect(backend.refreshes).toBe(1);
  expect(apiRequests()).toHaveLength(requestCount);
  expect(saved).toEqual([sdk.getToken()]);
  expect(sdk.getToken()?.accessToken).toBe('access A+');
});

// All ten requests share one refresh, and so its failure. The token is fetched before a request is
// sent, which is why none reaches the server.
test('a refresh refused five times drops the token, and no waiting request is sent', async () => {
  const { sdk } = clientWith(tokenNamed('old', 0));
  backend.refusals = [401, 401, 401, 401, 401];
  const outcomes = await tenProfiles(sdk);
  expect(outcomes).toEqual(
    Array(10).fill({
      status: 'rejected',
      reason: expect.objectContaining({ response: expect.objectContaining({ status: 401 }) }),
    }),
  );
  expect(backend.refreshes).toBe(5);
  expect(apiRequests()).toHaveLength(0);
  expect(sdk.getToken()).toBeNull();
  // Giving up sets the count back, so that the next sign-in starts with all its tries.
  expect(sdk.oauth2Client.refreshRetryCount).toBe(0);
});

// The last column lists the refresh tokens that reach the server. A stored token that is still
// valid needs no request; an expired one is taken over and then refreshed itself. The expiry of -1
// lies before the held token's 0 and is taken over all the same, as times don't decide which is
// newer. The next user's token has another `signedInAt` and is ignored.
test.each<[string, AuthToken | null, string[]]>([
  ['has refreshed the token', tokenNamed('A'), []],
  ['has refreshed it long ago', tokenNamed('A', 1), ['refresh A']],
  ['has refreshed it before the clock was set back', tokenNamed('A', -1), ['refresh A']],
  ['refreshes it at the same moment', null, ['refresh old']],
  ['has signed in somebody else', { ...tokenNamed('next user'), signedInAt: 1 }, ['refresh old']],
])('another tab %s', async (_, before, spent) => {
  let saved = before;
  const { sdk } = clientWith(tokenNamed('old', 0), () => saved);
  // Only the row without a stored token gets a refusal. The other tab's token is stored during
  // that request, and the second try finds it.
  if (!saved) backend.refusals = [401];
  backend.beforeRefreshAnswer = async () => {
    saved ??= tokenNamed('A');
  };
  await expect(sdk.profile().getProfile({})).resolves.toEqual({ id: 1 });
  const refreshes = backend.server.requests.filter(({ line }) => line === tokenLine);
  expect(refreshes.map(({ body }) => (JSON.parse(body) as { refresh_token: string }).refresh_token)).toEqual(spent);
});

// Within `believingRefusals` the second 401 ends the sign-in, not the fifth. In the first row the
// stored token turns up during the pause after one refusal, so one request is enough; in the
// second row both refusals are used up.
test.each([
  ['is refreshing the token', tokenNamed('A'), { status: 'fulfilled' }, 1],
  ['knows no other token', null, { status: 'rejected' }, 2],
])('who may be gone is believed to be, unless another tab %s', async (_, later, outcome, refreshes) => {
  let saved: AuthToken | null = null;
  const { sdk } = clientWith(tokenNamed('old', 0), () => saved);
  backend.refusals = [401, 401];
  backend.beforeRefreshAnswer = async () => {
    // Stores the token slightly later, like a tab that has its answer but hasn't saved it yet.
    setImmediate(() => (saved = later));
  };
  const [read] = await Promise.allSettled([sdk.oauth2Client.believingRefusals(() => sdk.profile().getProfile({}))]);
  expect(read).toMatchObject(outcome);
  expect(backend.refreshes).toBe(refreshes);
});

test('another tab has refreshed the token, but the backend refuses both', async () => {
  const { sdk } = clientWith(tokenNamed('old'), () => tokenNamed('dead'));
  await expect(sdk.profile().getProfile({})).resolves.toEqual({ id: 1 });
  // The three requests carry "old", "dead" and "A+". Taking over "dead" costs no refresh, and as
  // it came from another tab, its refusal allows one more try.
  expect([apiRequests().length, backend.refreshes]).toEqual([3, 1]);
  // The storage still offers "dead", but this client has already used up its refresh token and
  // doesn't go back to it. It refreshes its own token, and the next refusal is final.
  backend.refusesEveryToken = true;
  await expect(sdk.profile().getProfile({})).rejects.toMatchObject({ response: { status: 401 } });
});

// The 401 makes the client ask for a guest token in place of a refresh. The answer is laid over
// the held token, so `signedInAt` stays 7 and `isGuest` is kept.
test('a guest whose refresh token is spent gets a new token for the same stay', async () => {
  const guest = { ...tokenNamed('old', 0), signedInAt: 7, isGuest: true } as const;
  const { sdk, saved } = clientWith(guest);
  sdk.setOperatorCountry('DE');
  backend.refusals = [401];
  await expect(sdk.profile().getProfile({})).resolves.toEqual({ id: 1 });
  const grants = backend.server.requests.filter(({ line }) => line === tokenLine);
  expect(grants.map(({ body }) => JSON.parse(body) as unknown)).toMatchObject([
    { grant_type: 'refresh_token', refresh_token: 'refresh old' },
    { grant_type: 'ad-hoc', unique_for_device: true, operatorCountry: 'DE' },
  ]);
  expect(saved).toMatchObject([{ accessToken: 'access A+', signedInAt: 7, isGuest: true }]);
});

// Both the refresh and the guest grant are refused. The caller gets the first failure, hence 401
// and not 400, and there are no further tries.
test('a guest whom the backend no longer takes is dropped at once', async () => {
  const { sdk } = clientWith({ ...tokenNamed('old', 0), isGuest: true });
  backend.refusals = [401, 400];
  await expect(sdk.profile().getProfile({})).rejects.toMatchObject({ response: { status: 401 } });
  expect([sdk.getToken(), backend.refreshes]).toEqual([null, 2]);
});

// Only a 401 is counted and tried again. The 503 is passed on at once, after the count has reached
// 2.
test('a refresh that fails otherwise keeps the token and the count of refusals', async () => {
  const { sdk } = clientWith(tokenNamed('old', 0));
  backend.refusals = [401, 401, 503];
  await expect(sdk.profile().getProfile({})).rejects.toMatchObject({ response: { status: 503 } });
  expect(sdk.getToken()?.accessToken).toBe('access old');
  expect(sdk.oauth2Client.refreshRetryCount).toBe(2);
});

// An answer without the token fields is a failure, but not a 401, so it neither counts as a
// refusal nor ends the sign-in.
test('a page of some proxy in place of the token answer leaves the token alone', async () => {
  await backend.server.close();
  backend.server = await startTestServer(() => ({ type: 'text/html', body: '<h1>Welcome to our Wi-Fi</h1>' }));
  const { sdk, saved } = clientWith(tokenNamed('old', 0));
  await expect(sdk.profile().getProfile({})).rejects.toMatchObject({ code: 'ERR_BAD_RESPONSE' });
  expect(sdk.getToken()?.accessToken).toBe('access old');
  expect(saved).toEqual([]);
});

// The sign-out comes before the answer in both rows, which differ in what is then answered: a new
// token or a 401. Either way the client sees that the sign-in has changed and reports the
// cancellation instead.
test.each([
  ['while the refresh is answered', []],
  ['between two tries', [401]],
])('who signs out %s stays signed out', async (_, refusals) => {
  const { sdk, saved } = clientWith(tokenNamed('old', 0));
  backend.refusals = refusals;
  backend.beforeRefreshAnswer = async () => sdk.removeToken();
  await expect(sdk.profile().getProfile({})).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  expect(sdk.getToken()).toBeNull();
  expect(saved).toEqual([]);
  // The refresh alone: no second try, and the profile request was never sent.
  expect(backend.server.requests).toHaveLength(1);
});

// The new user's token has another refresh token, which marks a new sign-in. A deletion shows what
// is at stake: sent with the new token, it would hit the wrong account.
test('a request never goes on as the user who signed in after it', async () => {
  const { sdk } = clientWith(tokenNamed('old', 0));
  backend.beforeRefreshAnswer = async () => sdk.setToken(tokenNamed('next user'));
  await expect(sdk.profile().deleteProfile({})).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  expect(sdk.getToken()?.accessToken).toBe('access next user');
  expect(apiRequests()).toHaveLength(0);
});

test('a late 401 is not answered with the token of the user who signed in since', async () => {
  const { sdk } = clientWith(tokenNamed('old'));
  const deletion = sdk.profile().deleteProfile({});
  // Gives the request time to take up the old token and its sign-in number. If the user changed
  // earlier, it would go out with the new token from the start.
  await new Promise((resolve) => setImmediate(resolve));
  sdk.setToken(tokenNamed('next user'));
  await expect(deletion).rejects.toMatchObject({ response: { status: 401 } });
  expect(backend.server.requests).toHaveLength(1);
});

// Setting a token with the same refresh token doesn't count as a new sign-in, so the running
// refresh isn't cancelled.
test('a token restored once more while it is refreshed gives way to the new one', async () => {
  const { sdk } = clientWith(tokenNamed('old', 0));
  backend.beforeRefreshAnswer = async () => sdk.setToken(tokenNamed('old', 0));
  await expect(sdk.profile().getProfile({})).resolves.toEqual({ id: 1 });
  expect(sdk.getToken()?.accessToken).toBe('access A+');
});

test('a request is replayed once, with its body', async () => {
  const { sdk } = clientWith(tokenNamed('old'));
  const replayed = sdk.payment().createProfileRedeemVoucher({ payload: { voucher: 'SPRING' } });
  await expect(replayed).resolves.toEqual({ id: 1 });
  // Compares the raw texts, so a body that was lost or turned into JSON a second time would show
  // up.
  expect(apiRequests().map(({ body }) => body)).toEqual(['{"voucher":"SPRING"}', '{"voucher":"SPRING"}']);

  // Empties the list in place, so that the expectation below sees only the second call.
  backend.server.requests.length = 0;
  backend.refusesEveryToken = true;
  await expect(sdk.profile().getProfile({})).rejects.toMatchObject({ response: { status: 401 } });
  // One refresh between two tries: the new token is the client's own, so its refusal is final.
  expect(backend.server.requests.map(({ line }) => line)).toEqual([
    'GET /api/v1/app/profile',
    tokenLine,
    'GET /api/v1/app/profile',
  ]);
});

// There is nothing to refresh with, so the request goes out without an `Authorization` header and
// its 401 is passed on.
test('without a token a 401 comes back at once', async () => {
  const { sdk } = clientWith(null);
  await expect(sdk.profile().getProfile({})).rejects.toMatchObject({ response: { status: 401 } });
  expect(backend.server.requests).toHaveLength(1);
});

const credentials = { client_id: 'id', client_secret: 'secret' };

// Bodies are compared as JSON text, so the order of the members counts. The undefined terms of the
// registration don't appear, as `JSON.stringify` leaves such members out.
test.each<[string, (sdk: SDK) => Promise<AuthToken>, string, object]>([
  [
    'password',
    (sdk) => sdk.acquireToken('a@example.org', 'pw'),
    tokenLine,
    { ...credentials, username: 'a@example.org', password: 'pw', grant_type: 'password' },
  ],
  [
    'login link',
    (sdk) => sdk.acquireLoginLinkToken('code'),
    tokenLine,
    { ...credentials, grant_type: 'login-link', token: 'code' },
  ],
  ['PIN', (sdk) => sdk.acquireOtpCodeToken('123456'), tokenLine, { ...credentials, grant_type: 'pin', pin: '123456' }],
  [
    'guest',
    (sdk) => sdk.acquireAdHocToken(''),
    tokenLine,
    { ...credentials, grant_type: 'ad-hoc', unique_for_device: true, operatorCountry: '' },
  ],
  ['nonce', (sdk) => sdk.acquireNonceToken('n'), tokenLine, { ...credentials, grant_type: 'nonce', nonce: 'n' }],
  [
    'third party',
    (sdk) => sdk.loginGrantType('t', 'third-party', 'google', 'BG'),
    tokenLine,
    { token: 't', ...credentials, grant_type: 'third-party', type: 'google', operatorCountry: 'BG' },
  ],
  [
    'registration',
    (sdk) => sdk.register('a@example.org', 'pw', 'BG', undefined, 'de'),
    'POST /api/v1/app/profile/register',
    { ...credentials, email: 'a@example.org', password: 'pw', operatorCountry: 'BG', locale: 'de' },
  ],
])('%s: the grant sends its members in order and its token is held and saved', async (name, grant, line, body) => {
  await backend.server.close();
  backend.server = await startTestServer(() => ({
    body: { access_token: 'new', refresh_token: 'next', expires_in: 3600 },
  }));
  // A token is held on purpose: the check for a missing `authorization` header would prove nothing
  // without one.
  const { sdk, saved } = clientWith(tokenNamed('old'));
  sdk.setLanguage('de').setDeviceId('device 1');
  const token = await grant(sdk);
  const moment = expect.any(Number) as number;
  const whose = name === 'guest' ? { isGuest: true } : {};
  expect(token).toEqual({ accessToken: 'new', refreshToken: 'next', expiresAt: moment, signedInAt: moment, ...whose });
  // 3600 seconds become 3,600,000 milliseconds; the test may take up to 5 seconds before this line
  // fails.
  expect(token.expiresAt - Date.now()).toBeGreaterThan(oneHour - 5000);
  // Also shows that the token was saved exactly once.
  expect([sdk.getToken(), ...saved]).toEqual([token, token]);

  const [request] = backend.server.requests;
  expect(request).toMatchObject({ line, body: JSON.stringify(body), headers: { 'x-device-id': 'device 1' } });
  expect(request?.headers).not.toHaveProperty('authorization');
  // Any, as far as Node's own `fetch` is concerned.
  expect(request?.headers['accept-language'] ?? '*').toBe('*');
});

test('a user who leaves while their provider still asks them gets no token', async () => {
  const { sdk } = clientWith(null);
  let answer = (_token: string) => {};
  const asked = new Promise<string>((resolve) => {
    answer = resolve;
  });
  const grant = sdk.loginGrantType(asked, 'third-party', 'google', '');
  sdk.giveUpGrant();
  answer('t');
  await expect(grant).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  // The grant number is compared as soon as the provider's token is there, before anything is
  // sent.
  expect(backend.server.requests).toEqual([]);
});

// The held token is replaced only after a complete answer, so a failed sign-in leaves the user
// where they were.
test('a refused grant leaves the held token alone', async () => {
  const { sdk } = clientWith(tokenNamed('guest'));
  backend.refusals = [400];
  await expect(sdk.acquireToken('a@example.org', 'wrong')).rejects.toMatchObject({
    response: { status: 400, data: { message: 'refused' } },
  });
  expect(sdk.getToken()?.accessToken).toBe('access guest');
});

/*
 * Runs the SDK against small HTTP servers started for the test and compares what they recorded
 * with what should have been sent. A typical test starts one server with a function that gives its
 * answers, builds a client for it, makes a call, and then checks the recorded request lines,
 * headers and bodies, or the failure that came back. The started servers are kept in one shared
 * list, which is emptied after each test.
 */
import { inspect } from 'node:util';

import { backendClock } from './http/backendClock';
import { isHttpError } from './http/HttpError';
import { SDK } from './SDK';
import { startTestServer, type TestServer } from './http/testServer';

/**
 * Expires one hour after the file is loaded. The clock test below moves the time up to 30 minutes
 * ahead, so the token is still valid there.
 */
const token = { accessToken: 'bearer text', refreshToken: 'refresh text', expiresAt: Date.now() + 3_600_000 };
const servers: TestServer[] = [];

/**
 * Start servers through this function: it enters them in `servers`, and a server that isn't in
 * that list stays open after its test.
 */
const serverThat = async (...react: Parameters<typeof startTestServer>): Promise<TestServer> => {
  const server = await startTestServer(...react);
  servers.push(server);
  return server;
};

const clientOf = ({ url }: TestServer) => new SDK(url, { clientId: 'id', clientSecret: 'client secret text' }, token);

/**
 * Turns a rejection into a value that can be examined. A request that succeeds yields undefined,
 * which is no HttpError, so an unexpected success makes the test fail too.
 */
const failureOf = async (request: Promise<unknown>) => {
  const failure: unknown = await request.then(
    () => undefined,
    (error: unknown) => error,
  );
  if (!isHttpError(failure)) throw new Error(`No HttpError: ${inspect(failure)}`);
  return failure;
};

// `splice(0)` returns the servers and empties the list in one step, so the next test doesn't close
// them again. The promise is returned so that Jest waits for the closing.
afterEach(() => Promise.all(servers.splice(0).map((server) => server.close())));

test('the backend learns who asks; another host learns the language only', async () => {
  const [own, foreign] = [
    await serverThat(() => ({})),
    await serverThat(() => ({ type: 'text/html', body: '<p>Terms</p>' })),
  ];
  const sdk = clientOf(own)
    .setLanguage('de')
    .setInternalAppVersion('3.2.1')
    .setDeviceId('device 1')
    .setPlatform('ios')
    .setBundleId('org.example.app')
    .setOperatorCountry('BG');
  // Returns nothing, unlike the setters above, so it can't be part of the chain.
  sdk.debugServer();

  // A path is put below "/api/v1", while a full address is used as it stands, even on the
  // backend's own host. Hence the two different request lines expected further down.
  await sdk.get('/app/profile');
  await sdk.get(`${own.url}/public/terms`);
  await expect(sdk.get(`${foreign.url}/terms`)).resolves.toBe('<p>Terms</p>');

  const identifying = [
    'X-Internal-App-Version',
    'x-device-id',
    'X-Platform',
    'x-mobile-app-bundle-id',
    'x-operator-country',
    'Cookie',
    'Authorization',
  ];
  // `headerNames` is compared with case. That the names are found here, in this spelling, is what
  // gives the empty result for the other host its meaning: a misspelt name would be missing there
  // as well.
  for (const request of own.requests) {
    expect(request.headerNames).toEqual(expect.arrayContaining([...identifying, 'Accept-Language']));
    expect(request.headers).toMatchObject({ authorization: 'Bearer bearer text', cookie: 'XDEBUG_SESSION=1' });
  }
  expect(own.requests.map(({ line }) => line)).toEqual(['GET /api/v1/app/profile', 'GET /public/terms']);
  expect(foreign.requests[0]?.headers).toMatchObject({ 'accept-language': 'de' });
  expect(foreign.requests[0]?.headerNames.filter((name) => identifying.includes(name))).toEqual([]);
});

test('a 401 of another host costs no token', async () => {
  const [own, foreign] = [await serverThat(() => ({})), await serverThat(() => ({ status: 401 }))];
  // The token endpoint lies on the own server, so an attempt to refresh the token after the 401
  // would show up in `own.requests`.
  const failure = await failureOf(clientOf(own).get(`${foreign.url}/terms`));
  expect(failure.response?.status).toBe(401);
  expect(own.requests).toEqual([]);
});

// Each row has a label, a call and the request line that the server must receive. A space becomes
// "+" in the query but "%20" in the path. The path member ".." arrives as "%252E%252E": URL
// parsers take "%2E%2E" for a step upwards too, so the percent sign has to be encoded as well.
test.each<[string, (sdk: SDK) => Promise<unknown>, string]>([
  ['nothing to say', (sdk) => sdk.locations().getPins(), 'GET /api/v1/app/pins'],
  [
    'in the order of the table, absent members left out',
    (sdk) => sdk.locations().getPins({ openOnly: true, maxLatitude: 2, minLatitude: -1.5, networks: false }),
    'GET /api/v1/app/pins?minLatitude=-1.5&maxLatitude=2&networks=false&openOnly=true',
  ],
  [
    'lists',
    (sdk) => sdk.locations().getPins({ plug_type: ['type2', 'ccs2'] }),
    'GET /api/v1/app/pins?plug_type[]=type2&plug_type[]=ccs2',
  ],
  ['an empty text', (sdk) => sdk.content().getTerms({ operatorCountry: '' }), 'GET /api/v1/app/terms?operatorCountry='],
  [
    'special characters',
    (sdk) => sdk.content().getTerms({ operatorCountry: 'a b:$,[]&=+é' }),
    'GET /api/v1/app/terms?operatorCountry=a+b:$,[]%26%3D%2B%C3%A9',
  ],
  [
    'a record',
    (sdk) => sdk.embeddedWebApps().getEmbeddedUrlTrigger({ id: '7', parameters: { evseId: 1 } }),
    'GET /api/v1/app/embedded-urls/7/trigger?parameters=%7B%22evseId%22:1%7D',
  ],
  [
    'a typed charger code in the path',
    (sdk) => sdk.locations().getLocationWithEVSEIdentifierById({ id: '../a b?c#d' }),
    'GET /api/v1/app/locations/with-evse-identifier/..%2Fa%20b%3Fc%23d',
  ],
  [
    'a path member that would climb',
    (sdk) => sdk.locations().getLocationWithEVSEIdentifierById({ id: '..' }),
    'GET /api/v1/app/locations/with-evse-identifier/%252E%252E',
  ],
])('addresses: %s', async (_, call, line) => {
  // The 404 ends every call in the same way, whatever shape its endpoint expects of an answer. The
  // request line is recorded all the same.
  const server = await serverThat(() => ({ status: 404 }));
  await failureOf(call(clientOf(server)));
  expect(server.requests.map((request) => request.line)).toEqual([line]);
});

test('bodies: JSON for a record, also with OPTIONS; a form with its boundary; none at all', async () => {
  const server = await serverThat(() => ({ body: { data: { id: 4 } } }));
  const sdk = clientOf(server);
  const photo = new FormData();
  photo.append('photo', new Blob(['picture']), 'photo.jpg');

  // JSON leaves out members that are undefined, so only `evseId` is expected in the body.
  await sdk.sessions().optionsSessionStart({ payload: { evseId: 3, paymentMethodId: undefined } });
  await sdk.personal().updatePersonalChargePoint({ charge_point_id: 4, payload: photo });
  await sdk.registration().createLogout({});

  // The calls were awaited one after the other, so the requests lie in the order of the calls.
  const [check, upload, logout] = server.requests;
  expect(check).toMatchObject({ line: 'OPTIONS /api/v1/app/session/start', body: '{"evseId":3}' });
  expect(check?.headers['content-type']).toBe('application/json');
  expect(upload?.headers['content-type']).toMatch(/^multipart\/form-data; boundary=/);
  expect(upload?.body).toContain('picture');
  expect(logout?.body).toBe('');
});

test('a method that needs an argument sends nothing without one', async () => {
  const server = await serverThat(() => ({}));
  // The cast removes the parameter that the compiler would insist on. The method is also called
  // detached from its object, so it has to work without `this`.
  const getProfile = clientOf(server).profile().getProfile as unknown as () => Promise<unknown>;
  await expect(getProfile()).rejects.toThrow(TypeError);
  expect(server.requests).toEqual([]);
});

test('a broken JSON answer is a failure, any other text an answer', async () => {
  // The currencies answer breaks off in the middle of its JSON, and must fail although its status
  // is 200. The other is HTML with a lone brace, which has to come back unchanged.
  const server = await serverThat(({ line }) =>
    line.includes('currencies') ? { body: '{"1": {"id": 1, "code": "EU' } : { type: 'text/html', body: '<p>{</p>' },
  );
  const sdk = clientOf(server);
  const failure = await failureOf(sdk.cache().getCurrencies());
  expect(failure).toMatchObject({ code: 'ERR_BAD_RESPONSE', response: { status: 200 } });
  await expect(sdk.embeddedWebApps().getEmbeddedUrlTrigger({ id: '7' })).resolves.toBe('<p>{</p>');
});

test.each([false, true])('no answer: a failure with a code that tells why, sent once: %s', async (isOnce) => {
  // The last part of the path chooses the fault: "POST /api/v1/app/hang" gives "hang".
  const sdk = clientOf(await serverThat(({ line }) => line.split('/').at(-1) as 'hang' | 'drop' | 'cut'));
  // The 200 milliseconds let the hanging request time out long before the default of a minute.
  const fail = (fault: string) => failureOf(sdk.post(`/app/${fault}`, {}, { timeout: 200, isOnce }));
  const [hanging, dropped, cut] = await Promise.all([fail('hang'), fail('drop'), fail('cut')]);
  expect([hanging.code, hanging.response, dropped.response]).toEqual(['ECONNABORTED', undefined, undefined]);
  for (const { code, message } of [dropped, cut])
    expect([code, message]).toEqual([expect.any(String), expect.stringMatching(/./)]);
});

test('a failure tells what the backend said and no secret of ours', async () => {
  const server = await serverThat(() => ({ status: 422, body: { message: 'Wrong.', errors: { email: ['Taken.'] } } }));
  const sdk = clientOf(server);
  // Two ways to fail: one request goes through the client's own `request`, the other through the
  // OAuth2 client with the password and the client's credentials.
  const failures = await Promise.all([
    failureOf(
      sdk.profile().updateProfile({ payload: { oldPassword: 'old password text', password: 'password text' } }),
    ),
    failureOf(sdk.acquireToken('a@example.org', 'password text')),
  ]);
  for (const failure of failures) {
    expect(failure.response).toMatchObject({ status: 422, data: { message: 'Wrong.', errors: { email: ['Taken.'] } } });
    // `showHidden` and the unlimited depth also bring up properties that aren't enumerable or lie
    // deep inside, such as a request kept within the error. Finding "422" shows that the text does
    // hold the failure's details.
    const everything = inspect(failure, { depth: Infinity, showHidden: true }) + JSON.stringify(failure);
    expect(everything).toContain('422');
    expect(everything).not.toMatch(/bearer text|password text|client secret text/);
  }
});

// The rows give the clock's error, the method, and the error that `backendClock` should still have
// afterwards. A GET corrects nothing, and half a minute is left as it is. The clock object is
// shared by the rows, so the last one also shows that the correction of 90 minutes before it is
// dropped.
test.each([
  [30, 'get', 30],
  [30, 'post', 0],
  [-90, 'post', 0],
  [0.5, 'post', 0.5],
] as const)('a clock %d minutes ahead, after a %s: %d minutes', async (minutes, method, expected) => {
  const sdk = clientOf(await serverThat(() => ({})));
  // Bound before the spy replaces `Date.now`, so it keeps telling the real time.
  const now = Date.now.bind(Date);
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
  await sdk[method]('/app/locations');
  // Five seconds are allowed because an HTTP date has whole seconds only and the request itself
  // takes time.
  expect(Math.abs(backendClock.now() - now() - expected * 60_000)).toBeLessThan(5000);
  clock.mockRestore();
});

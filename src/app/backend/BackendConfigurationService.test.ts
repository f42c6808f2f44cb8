/*
 * Tests which backend address the app starts with when the migration question is answered,
 * refused, garbled or never answered. `fetch` is replaced in each test, and `ask` records the
 * waits between tries instead of sitting through them.
 */
import { buildConfiguration } from '@brand/buildConfiguration';

import { crashReporter } from '@/platform/crash_reports/crashReporter';

import { BackendConfigurationService } from './BackendConfigurationService';

const build = buildConfiguration.backendConfiguration;
const own = { privateHost: `${build.schema}://${build.host.private}`, broadcast: build.broadcast };
const moved = { host: 'https://new.example.org', broadcastChannel: 'c', broadcastEndpoint: 'https://ws.example.org' };

let waits: number[];
const ask = () => BackendConfigurationService.fetchBackendConfiguration(async (wait) => void waits.push(wait));
/**
 * Makes a new response for each call, since a body can be read only once.
 */
const answer = (status: number, body = '') => new Response(body, { status });

beforeEach(() => {
  waits = [];
  // `build` is the shared configuration object, so a test that changes it would affect the next.
  build.shouldMigrate = true;
  // Must come before the spy on `report`, which it would otherwise remove.
  jest.restoreAllMocks();
  jest.spyOn(crashReporter, 'report');
});

test('a build that expects no move asks nobody', async () => {
  build.shouldMigrate = false;
  const fetch = jest.spyOn(globalThis, 'fetch');
  expect(await ask()).toEqual(own);
  expect(fetch).not.toHaveBeenCalled();
});

test('a server that comes back on the fourth try is believed', async () => {
  // The answers queued below are used first, in their order: a network error, 503, 503, then 200.
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer(503));
  fetch.mockRejectedValueOnce(new TypeError('no network'));
  fetch.mockResolvedValueOnce(answer(503)).mockResolvedValueOnce(answer(503));
  fetch.mockResolvedValueOnce(answer(200, JSON.stringify(moved)));
  expect(await ask()).toEqual({
    privateHost: moved.host,
    broadcast: { channel: 'c', endpoint: 'https://ws.example.org' },
  });
  // Three waits lie between four tries, each twice as long as the one before.
  expect(waits).toEqual([1000, 2000, 4000]);
  expect(crashReporter.report).not.toHaveBeenCalled();
});

// The last column counts crash reports. An answer that parses but names no complete move is no
// error; one that can't be parsed, or a failed request, is reported once.
test.each([
  ['an empty body', 200, '', 0],
  ['null', 200, 'null', 0],
  ['half a move', 200, JSON.stringify({ ...moved, broadcastEndpoint: '' }), 0],
  ['no JSON', 200, '<html>', 1],
  ['a refusal', 404, '', 1],
  ['a failure that stays', 500, '', 1],
])('%s leaves the build’s own values', async (_, status, body, reports) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer(status, body));
  expect(await ask()).toEqual(own);
  expect(crashReporter.report).toHaveBeenCalledTimes(reports);
});

test('a server that never answers keeps nobody from starting', async () => {
  // A signal that has already aborted stands in for the timeout, so the test needn't wait. The
  // fake `fetch` settles only through that signal.
  jest.spyOn(AbortSignal, 'timeout').mockReturnValue(AbortSignal.abort());
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      (_, { signal } = {}) => new Promise((_resolve, fail) => signal?.aborted && fail(signal.reason)),
    );
  expect(await ask()).toEqual(own);
});

/*
 * Sends real requests through the cache's base query to a local server that answers with whatever
 * the URL asks for: `/422/{"a":1}`, once decoded, gives status 422 and that body.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { configureStore } from '@reduxjs/toolkit';

import { api } from './api';

const { ask } = api.injectEndpoints({
  // With nothing kept, an entry goes soon after its question unsubscribes.
  endpoints: (build) => ({ ask: build.query<unknown, string>({ query: (url) => ({ url }), keepUnusedDataFor: 0 }) }),
}).endpoints;

const store = configureStore({
  reducer: { api: api.reducer },
  middleware: (defaults) => defaults().concat(api.middleware),
});

let server: Server;
beforeAll(async () => {
  server = createServer(({ url }, answer) => {
    // The path begins with a slash, so the first part is empty and skipped. A body with a slash in
    // it would be cut off there.
    const [, status, body] = decodeURIComponent(url ?? '').split('/');
    answer.writeHead(Number(status)).end(body);
  });
  // Port 0 lets the system pick a free one, which each test reads from `server.address()`.
  await new Promise<void>((resolve) => server.listen(0, resolve));
});
afterAll(() => {
  store.dispatch(api.util.resetApiState());
  server.close();
});

test.each([
  [200, '{"a":1}', { data: { a: 1 } }],
  [200, '', { data: null }],
  [422, '{"a":1}', { error: { response: { status: 422, data: { a: 1 } } } }],
  [502, 'Bad gateway', { error: { response: { status: 502, data: 'Bad gateway' } } }],
  [200, 'no JSON', { error: { message: expect.stringContaining('JSON') as string } }],
])('an answer %i with the body %j', async (status, body, expected) => {
  const { port } = server.address() as AddressInfo;
  const question = store.dispatch(ask.initiate(`http://localhost:${port}/${status}/${encodeURIComponent(body)}`));
  expect(await question).toMatchObject(expected);
  question.unsubscribe();
});

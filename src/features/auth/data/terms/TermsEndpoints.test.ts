import { eventually } from '../../../../../test/eventually';
import { openApp, type TestApp } from '../../../../../test/openApp';
import { TermsEndpoints } from './TermsEndpoints';

// Retries follow at once.
jest.mock('@/app/cache/pause', () => ({ pause: () => Promise.resolve() }));

const { getTerms, loadTermContent, consent } = TermsEndpoints.endpoints;
const CONSENT = { verb: 'POST', path: '/app/terms/consent' };

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  await app.holdToken();
});
afterAll(() => app.close());

const read = async () => (await app.store.dispatch(getTerms.initiate(undefined, { forceRefetch: true }))).data ?? [];
const due = (terms: Awaited<ReturnType<typeof read>>) =>
  terms.filter(({ consent_required }) => consent_required).map(({ version_id }) => version_id);

test('a document is read from the address of its language', async () => {
  const [term] = await read();
  const { data } = await app.store.dispatch(loadTermContent.initiate(term?.urls.en ?? ''));
  expect(data).toMatch(/<html/);
});

test('an answer counts at once and gets through in the third try', async () => {
  const [first, ...others] = due(await read());
  if (first === undefined) throw new Error('Nothing to answer');
  await app.control.intervene({ ...CONSENT, status: 500, body: {}, times: 2 });
  const answer = app.store.dispatch(consent.initiate({ terms: { [first]: false } }));
  expect(due(getTerms.select()(app.store.getState()).data ?? [])).toEqual(others);
  expect(await answer).toEqual({ data: true });
  expect(due(await read())).toEqual(others);

  await app.control.intervene({ ...CONSENT, status: 500, body: {}, times: 3 });
  expect(await app.store.dispatch(consent.initiate({ terms: {} }))).toHaveProperty('error');
});

test.each([
  ['began before the answer', true],
  ['ran beside it', false],
])('a read that %s doesn’t ask for it again', async (_, isBefore) => {
  const body = await read();
  const [first = 0] = due(body);
  const { dispatch } = app.store;
  const shown = () => due(getTerms.select()(app.store.getState()).data ?? []);
  const slow = await app.control.hold({ verb: 'GET', path: '/app/terms', status: 200, body });
  const sent = await app.control.hold(CONSENT);
  const reading = isBefore && read();
  if (reading) await slow.reached();
  const answer = dispatch(consent.initiate({ terms: { [first]: true } }));
  await sent.reached();
  await Promise.all([slow.letGo(), reading || read()]);
  if (isBefore) expect(shown()).not.toContain(first);
  await sent.letGo();
  await answer;
  await eventually(() => expect(shown()).not.toContain(first));
});

test('a user whose token was ended early isn’t asked again about what they have answered', async () => {
  const open = due(await read());
  await app.control.expireTokens();
  expect(due(await read())).toEqual(open);
  const asVisitor = await fetch(`${app.url}/api/v1/app/terms`);
  expect(due(await asVisitor.json()).length).toBeGreaterThan(open.length);
});

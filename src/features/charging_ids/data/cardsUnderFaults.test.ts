import { api } from '@/app/cache/api';

import { openApp, type TestApp } from '../../../../test/openApp';
import { explainFailure } from './explainFailure';
import { RfIdEndpoints } from './RfIdEndpoints';

const { getRfIdTags, registerRfId, deleteRegisterRfId, createRfIdTag, updateRfIdTag, deleteRfIdTag } =
  RfIdEndpoints.endpoints;
const CARDS = '/app/profile/rfids';
const GENERAL = 'Something went wrong';
const keyRing = { id: 501, type: 'rfid' } as const;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  app.store.dispatch(api.util.resetApiState());
  await app.holdToken();
});
afterAll(() => app.close());

const pull = async () => (await app.store.dispatch(getRfIdTags.initiate('rfid', { forceRefetch: true }))).data;

type Press = (store: TestApp['store']) => Promise<{ error?: unknown }>;

describe.each<[string, string, string, Press, changesList: boolean]>([
  [
    'waiting for a card',
    'POST',
    `${CARDS}/register`,
    ({ dispatch }) => dispatch(registerRfId.initiate({ evse_identifier: '400101' })),
    false,
  ],
  ['ending the wait', 'DELETE', `${CARDS}/register`, ({ dispatch }) => dispatch(deleteRegisterRfId.initiate()), false],
  ['adding', 'POST', CARDS, ({ dispatch }) => dispatch(createRfIdTag.initiate({ token: '04AA', name: 'Blue' })), true],
  [
    'suspending',
    'PATCH',
    `${CARDS}/501`,
    ({ dispatch }) => dispatch(updateRfIdTag.initiate({ ...keyRing, payload: { status: 'suspended' } })),
    true,
  ],
  ['deleting', 'DELETE', `${CARDS}/501`, ({ dispatch }) => dispatch(deleteRfIdTag.initiate(keyRing)), true],
])('%s', (_, verb, path, press, changesList) => {
  test.each([
    ['dropped before the backend acted', { loseAnswer: true, status: 500 }, GENERAL, false],
    ['dropped after the backend acted', { loseAnswer: true }, GENERAL, true],
    ['refused', { status: 422, body: { message: 'Not now.' } }, 'Not now.', false],
  ])('%s: it is a failure with words, and a pull shows what came of it', async (_, fault, words, hasActed) => {
    const before = await pull();
    await app.control.intervene({ verb, path, ...fault });

    const { error } = await press(app.store);

    expect(error && explainFailure(error, GENERAL)).toBe(words);
    expect(await app.control.requests(verb, path)).toHaveLength(1);
    expect(getRfIdTags.select('rfid')(app.store.getState()).data).toEqual(before);
    const after = await pull();
    expect(after).toEqual(await app.sdk.rfid().getProfileRfids({ type: 'rfid' }));
    expect(JSON.stringify(after) !== JSON.stringify(before)).toBe(hasActed && changesList);
  });
});

test('a deletion whose answer was lost succeeds when it is tried again', async () => {
  const remove = () => app.store.dispatch(deleteRfIdTag.initiate(keyRing));
  await pull();
  await app.control.intervene({ verb: 'DELETE', path: `${CARDS}/501`, loseAnswer: true });
  await remove();

  expect(await remove()).not.toHaveProperty('error');
  expect(getRfIdTags.select('rfid')(app.store.getState()).data).not.toContainEqual(expect.objectContaining(keyRing));
});

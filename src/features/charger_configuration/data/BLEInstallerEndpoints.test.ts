/*
 * Runs the installer's endpoints against a test app and checks what the store holds afterwards.
 * One app serves all the tests; before each of them the backend is reset and the store gives up
 * its charger and PIN. Tests about timing hold an answer back with `hold`, wait for its request
 * with `reached` and release it with `letGo`, which fixes the order in which answers arrive.
 */
import { openApp, type TestApp } from '../../../../test/openApp';
import { BLEInstallerEndpoints } from './BLEInstallerEndpoints';
import {
  bleInstallerReducer,
  selectChargerBeingConfigured,
  selectPinForCharger,
  setChargerBeingConfigured,
  setPinForCharger,
} from './bleInstallerSlice';
import { BleInstallerStorage } from './BleInstallerStorage';
import { installationPayload } from './settings/powerValues';

const { discover, verifyPin, updateCharger, refreshCharger } = BLEInstallerEndpoints.endpoints;

/**
 * The test backend opens this charger with the PIN below and refuses '0000' with a 403.
 */
const GARAGE = 601;
const PIN = '4711';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  // The store outlives a test, as the app is opened just once, so a charger and PIN left by the
  // test before are removed by hand.
  app.store.dispatch(setChargerBeingConfigured(undefined));
  app.store.dispatch(setPinForCharger(undefined));
});
afterAll(() => app.close());

/**
 * Reads the state anew on each call, since a state taken earlier doesn't show what was dispatched
 * after it.
 */
const held = () => {
  const state = app.store.getState();
  return { charger: selectChargerBeingConfigured(state), pin: selectPinForCharger(state) };
};

test('an installer finds a charger, opens it with its PIN and changes it', async () => {
  const { dispatch } = app.store;
  // The second name belongs to no charger, so one record comes back for two names.
  const { data: found } = await dispatch(discover.initiate(['A0B1C2D3E4F50617280601', 'SOMETHINGELSE']));
  expect(found?.map(({ id }) => id)).toEqual([GARAGE]);

  await dispatch(verifyPin.initiate({ id: GARAGE, pin: PIN }));
  expect(held()).toMatchObject({ pin: PIN, charger: { id: GARAGE } });
  await dispatch(updateCharger.initiate({ id: GARAGE, payload: { light_intensity: 50 } }));
  // The new value got into the store with the answer to the change itself; nothing was read again
  // in between.
  expect(held().charger?.light_intensity).toBe(50);
  await dispatch(refreshCharger.initiate(GARAGE));
  expect(held().charger?.ble_installer?.ctclamp_value).toEqual(expect.any(Object));
});

// A refusal by the backend shows up as a `response` with its status, a lost answer as an error
// with a message.
test.each([
  ['a wrong PIN', '0000', false, { response: { status: 403, data: { message: expect.any(String) } } }],
  ['no answer', PIN, true, { message: expect.any(String) }],
])('%s opens nothing', async (_, pin, loseAnswer, expected) => {
  // The PIN is right here and just the answer goes missing: without an answer the store must stay
  // as it was.
  if (loseAnswer) await app.control.intervene({ verb: 'POST', path: '/app/ble-installer/verify-pin', loseAnswer });
  const { error } = await app.store.dispatch(verifyPin.initiate({ id: GARAGE, pin }));
  expect(error).toMatchObject(expected);
  // `toEqual` ignores properties that are undefined, so this says that neither a charger nor a PIN
  // is held.
  expect(held()).toEqual({});
});

test('settings that are saved while a charger measures aren’t undone by its answer', async () => {
  const { dispatch } = app.store;
  const { data } = await dispatch(verifyPin.initiate({ id: GARAGE, pin: PIN }));
  const path = '/app/ble-installer/charge-points/{id}/refresh';
  // The answer that is held back is the record from before the change, so it still carries the old
  // light intensity.
  const reading = await app.control.hold({ verb: 'POST', path, status: 200, body: { data } });
  const read = dispatch(refreshCharger.initiate(GARAGE));
  // The reading has to be under way before the change starts, and the change has to be saved
  // before the reading is answered. In any other order the two wouldn't overlap.
  await reading.reached();
  await dispatch(updateCharger.initiate({ id: GARAGE, payload: { light_intensity: 5 } }));
  await reading.letGo();
  await read;
  expect(held().charger?.light_intensity).toBe(5);
});

test('of two quick changes of a setting the later holds, however slow the first', async () => {
  const { dispatch } = app.store;
  await dispatch(verifyPin.initiate({ id: GARAGE, pin: PIN }));
  const first = await app.control.hold({ verb: 'PATCH', path: '/app/ble-installer/charge-points/{id}' });
  // Both start in one go. If the requests ran side by side, the held one with 50 would land last
  // and undo the 5.
  const changes = [50, 5].map((light_intensity) =>
    dispatch(updateCharger.initiate({ id: GARAGE, payload: { light_intensity } })),
  );
  await first.reached();
  // Gives the second change time to overtake the first, if it could.
  await dispatch(discover.initiate([]));
  await first.letGo();
  await Promise.all(changes);
  // Fetches the charger from the backend once more, so the check covers what was saved there and
  // not just the order of updates in the store.
  await dispatch(refreshCharger.initiate(GARAGE));
  expect(held().charger?.light_intensity).toBe(5);
});

// The second value is the status with which the renewed read fails, or undefined where it
// succeeds. The third is the current expected in the request: 10 was set elsewhere after the
// charger was opened, 6 is what the store still holds.
test.each([
  ['with the currents that were set elsewhere meanwhile', undefined, 10],
  ['with the known currents where the latest can’t be read', 500, 6],
])('a fuse goes out with the charger’s currents, %s', async (_, status, min_charging_current) => {
  const { dispatch } = app.store;
  await dispatch(verifyPin.initiate({ id: GARAGE, pin: PIN }));
  await app.control.changeCharger(GARAGE, { record: { min_charging_current: 10 } });
  // The endpoint reads the latest record by verifying the PIN again. When that fails, it falls
  // back on the charger held in the store.
  if (status) await app.control.intervene({ verb: 'POST', path: '/app/ble-installer/verify-pin', status });
  await dispatch(updateCharger.initiate({ id: GARAGE, payload: installationPayload({ fuse: '40' }) }));
  const [sent] = await app.control.requests('PATCH', `/app/ble-installer/charge-points/${GARAGE}`);
  expect(sent?.body).toEqual({
    pin: PIN,
    max_current_a: 16,
    min_charging_current,
    enable_keep_awake: false,
    ble_installer: { main_fuse_limit: 40, use_ctclamp: true },
  });
});

describe('a late answer for a charger that was left', () => {
  const path = '/app/ble-installer/charge-points/{id}';
  const next = { id: 602, pin: '2468' };
  const openNext = () => app.store.dispatch(verifyPin.initiate(next));
  const expectNextHeld = () => expect(held()).toMatchObject({ pin: next.pin, charger: { id: next.id } });

  test.each([
    ['a change', { verb: 'PATCH', path }, updateCharger.initiate({ id: GARAGE, payload: { light_intensity: 5 } })],
    ['a reading', { verb: 'POST', path: `${path}/refresh` }, refreshCharger.initiate(GARAGE)],
  ])('%s doesn’t replace the next one', async (_, request, ask) => {
    await app.store.dispatch(verifyPin.initiate({ id: GARAGE, pin: PIN }));
    const answer = await app.control.hold(request);
    // The two requests differ in type but both give a charger, so the cast lets one line dispatch
    // either.
    const late = app.store.dispatch(ask as ReturnType<typeof refreshCharger.initiate>);
    await openNext();
    await answer.letGo();
    // The caller still gets its answer for 601. Just the store passes it over, as it holds 602 by
    // then.
    expect((await late).data?.id).toBe(GARAGE);
    expectNextHeld();
  });

  test('a PIN that was given up doesn’t replace the next one', async () => {
    const answer = await app.control.hold({ verb: 'POST', path: '/app/ble-installer/verify-pin' });
    const late = app.store.dispatch(verifyPin.initiate({ id: GARAGE, pin: PIN }));
    await answer.reached();
    // Sets the signal that `verifyPin` checks before it touches the store. Without that check the
    // late answer would win, as setting the charger replaces whichever is held.
    late.abort();
    await openNext();
    await answer.letGo();
    // This request went out later, so the first is answered by now.
    await app.store.dispatch(discover.initiate([]));
    expectNextHeld();
  });
});

// No charger was opened in this test, so the request goes out without a PIN and the backend
// answers 422 with an error for that field.
test('without its PIN a charger can’t be changed', async () => {
  const change = await app.store.dispatch(updateCharger.initiate({ id: GARAGE, payload: { light_intensity: 50 } }));
  expect(change.error).toMatchObject({ response: { status: 422, data: { errors: { pin: [expect.any(String)] } } } });
});

test('installer mode outlives the run', () => {
  // An undefined state makes the reducer build its initial one, which reads the stored flag again,
  // just as a new start would.
  const afterRestart = () => bleInstallerReducer(undefined, { type: 'start' }).installerModeEnabled;
  expect(afterRestart()).toBe(false);
  BleInstallerStorage.setBLEInstallerEnabled(true);
  expect(afterRestart()).toBe(true);
  BleInstallerStorage.setBLEInstallerEnabled(false);
  expect(afterRestart()).toBe(false);
});

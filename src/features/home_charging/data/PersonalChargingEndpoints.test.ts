/*
 * Drives the endpoints and cache updates of home charging through a real store, against a test
 * backend whose answers can be held, replaced or lost. A test usually reads the chargers into the
 * cache, changes something at the backend or dispatches news as an event would, and then compares
 * the cache with what the backend holds. Two ideas recur: an action whose answer was lost is
 * judged by a second look at the backend, and an answer that was asked for before some news must
 * not undo that news. The app is shared by the tests, while backend and cache are reset before
 * each.
 */
import type { ChargingSession, PersonalChargePointEvse } from '@/backend_client';
import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { powerPayload } from '@/features/charger_configuration/data/settings/powerValues';
import { takeChangedSession, takeEndedSession } from '@/features/active_session/data/sessionNews';

import { openApp, type TestApp } from '../../../../test/openApp';
import { tryFaults } from '../../../../test/tryFaults';
import {
  addOrUpdateGetPersonalChargePoints,
  addOrUpdateHomeChargerShare,
  removeHomeCharger,
  removeHomeChargerShare,
  replaceHomeCharger,
  replaceHomeEvse,
} from './homeChargerCache';
import { lookBeforeHomeStart } from './lookBeforeHomeStart';
import { PersonalChargingEndpoints } from './PersonalChargingEndpoints';
import { toCreateRequestShareError } from './toCreateRequestShareError';

const { endpoints, util } = PersonalChargingEndpoints;

/**
 * The tests count on what the backend holds for this charger after a reset: the shares 701, which
 * is accepted, and 702, which is still pending.
 */
const GARAGE = 601;
const HOLIDAY_HOME = 602;
/**
 * A start takes this numeric id, whereas a session names its EVSE by the identifier, here 610601.
 * Mixing them up means that news of a session finds no charger.
 */
const GARAGE_EVSE = 60_601;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
// An emptied API cache means that a test has to read the list itself before it can expect news or
// changes to show there.
beforeEach(async () => {
  await app.control.reset();
  await app.holdToken();
  app.store.dispatch(util.resetApiState());
});
afterAll(() => app.close());

/**
 * Looks into the cache without sending a request, and gives undefined as long as the list hasn't
 * been read.
 */
const chargers = () => endpoints.getPersonalChargePoints.select()(app.store.getState()).data;
const charger = (id: number) => chargers()?.find((each) => each.id === id);
const shares = () =>
  endpoints.getPersonalChargePointByChargePointIdShares
    .select(GARAGE)(app.store.getState())
    .data?.map(({ id }) => id);
/**
 * The subscription this makes is never given up in a test, so a mutation that invalidates the list
 * has it fetched again.
 */
const readChargers = () => app.store.dispatch(endpoints.getPersonalChargePoints.initiate());
/**
 * Waits for the queries under way, also for those that nobody holds a promise of, such as a
 * refetch after an invalidation.
 */
const running = () => Promise.all(app.store.dispatch(util.getRunningQueriesThunk()));

test('a changed setting shows at once, and a refused change does nothing', async () => {
  const { dispatch } = app.store;
  await readChargers();
  const { evses } = charger(GARAGE) ?? {};
  const update = (payload: object) => dispatch(endpoints.updatePersonalChargePoint.initiate({ id: GARAGE, payload }));
  await update({ name: 'Carport' });
  // The EVSEs from before are compared too, as the answer to a change is merged into the charger
  // and must not cost it its other members.
  expect(charger(GARAGE)).toMatchObject({ name: 'Carport', evses });

  // The endpoint looks at the chargers again after a refusal, and still has to hand on the
  // backend's errors by field.
  const { error } = await update({ old_pin: '0000', new_pin: '1234' });
  expect(error).toMatchObject({ response: { status: 422, data: { errors: { old_pin: [expect.any(String)] } } } });
  expect(charger(GARAGE)?.name).toBe('Carport');
});

// The minimum isn't part of the user's change but goes out with it. In the first case the read
// just before the PATCH finds the 10 set elsewhere; in the second that read fails with 500, and
// the cached record supplies its 6.
test.each([
  ['as they were set on another phone', undefined, 10],
  ['as they are known where the latest can’t be read', 500, 6],
])('a current goes out with the charger’s others, %s', async (_, status, min_charging_current) => {
  await readChargers();
  // Changes the backend alone: the list that was read a line earlier still says 6.
  await app.control.changeCharger(GARAGE, { record: { min_charging_current: 10 } });
  if (status)
    await app.control.intervene({ verb: 'GET', path: '/app/personal/charge-points/{charge_point_id}', status });
  const payload = powerPayload({ maxCurrent: '20' });
  await app.store.dispatch(endpoints.updatePersonalChargePoint.initiate({ id: GARAGE, payload }));
  const [sent] = await app.control.requests('PATCH', `/app/personal/charge-points/${GARAGE}`);
  expect(sent?.body).toEqual({ max_current_a: 20, min_charging_current, enable_keep_awake: false });
});

// Changes of one charger wait for each other in a queue under the charger's id. Sent side by side,
// a slow first PATCH could arrive last and put Carport over Barn.
test('of two quick changes of a setting the later holds, however slow the first', async () => {
  const { dispatch } = app.store;
  await readChargers();
  // Asks through the SDK, past the store, so that the cache can't answer in the backend's place.
  const nameAtBackend = async () =>
    (await app.sdk.personal().getPersonalChargePointByChargePointId({ charge_point_id: GARAGE })).name;
  const first = await app.control.hold({ verb: 'PATCH', path: '/app/personal/charge-points/{id}' });
  const changes = ['Carport', 'Barn'].map((name) =>
    dispatch(endpoints.updatePersonalChargePoint.initiate({ id: GARAGE, payload: { name } })),
  );
  await first.reached();
  // Gives the second change time to overtake the first, if it could.
  await nameAtBackend();
  await first.letGo();
  await Promise.all(changes);
  expect([charger(GARAGE)?.name, await nameAtBackend()]).toEqual(['Barn', 'Barn']);
});

test('a charger that is rebooting counts as not connected, also when nobody answers', async () => {
  const { dispatch } = app.store;
  await readChargers();
  await app.control.intervene({ verb: 'POST', path: '/app/personal/charge-points/{id}/reboot', loseAnswer: true });
  // Not awaited yet, because the next line checks that the status changes before there is an
  // answer.
  const reboot = dispatch(endpoints.personalChargePointReboot.initiate(GARAGE));
  expect(charger(GARAGE)?.status).toBe('no_connection');
  // An error without a response is a lost answer rather than a refusal. The charger may well be
  // rebooting, so the status set beforehand stays.
  expect((await reboot).error).not.toHaveProperty('response');
  expect(charger(GARAGE)?.status).toBe('no_connection');
});

// Both ways in lead to the same start, which writes the answered session to its charger. That is
// why the session can be expected there without an event.
test.each([
  ['a tap', () => app.store.dispatch(endpoints.startPersonalSession.initiate({ evseId: GARAGE_EVSE }))],
  ['a boost', () => app.store.dispatch(endpoints.boostSession.initiate(GARAGE_EVSE))],
])('a session at home begins with %s, shows at its charger and ends', async (_, start) => {
  const { dispatch } = app.store;
  await readChargers();
  const { data: session } = await start();
  if (!session) throw new Error('It did not start');
  expect(charger(GARAGE)?.evses[0]?.session?.id).toBe(session.id);
  expect((await dispatch(endpoints.endPersonalSession.initiate(session.id))).data?.id).toBe(session.id);
});

test('a session that failed before the answer to its start came doesn’t show as under way', async () => {
  await readChargers();
  const evseId = charger(GARAGE)?.evses[0]?.identifier;
  const session = { id: 'new', evseId, status: 'pending', isPersonal: true } as ChargingSession;
  // The answer is fixed as a pending session and held back, so that the news of the failure can
  // come first.
  const answer = await app.control.hold({ verb: 'POST', path: '/app/session/start', status: 200, body: { session } });
  const start = app.store.dispatch(endpoints.startPersonalSession.initiate({ evseId: GARAGE_EVSE }));
  await answer.reached();
  // The start was asked for before this news, so its answer, though it arrives later, must not
  // turn failed back into pending.
  app.store.dispatch(takeEndedSession({ ...session, status: 'failed' }));
  await answer.letGo();
  await start;
  expect(charger(GARAGE)?.evses[0]?.session).toMatchObject({ id: 'new', status: 'failed' });
});

describe('under faults', () => {
  const START = { verb: 'POST', path: '/app/session/start' };
  // Goes by errors alone. Actions that have to name the right session as well bring their own
  // check.
  const isSaidDone = (results: { error?: unknown }[]) => results.every(({ error }) => !error);
  const start = () => app.store.dispatch(endpoints.startPersonalSession.initiate({ evseId: GARAGE_EVSE }));
  // Forces a new read, as a cached record would show what the app believes and not what the
  // backend did.
  const atBackend = async () => {
    const read = endpoints.getPersonalChargePointByChargePointId.initiate(GARAGE, { forceRefetch: true });
    return (await app.store.dispatch(read)).data?.evses[0]?.session;
  };
  // Filled by the preparation and read when a button is pressed. The presses are therefore
  // functions: while the tests are being declared there is no session yet.
  let started: ChargingSession | undefined;
  const prepare = async () => {
    // Smart charging has to be on before the start, or a boost would have nothing to switch off
    // and its effect couldn't be seen.
    await app.control.changeCharger(GARAGE, { record: { smart_charging: { enabled: true, mode: 'solar' } } });
    started = (await start()).data;
  };

  const settings = {
    name: 'Carport',
    smart_charging: { enabled: true, mode: 'solar', max_current_from_grid_a: '6' },
  } as const;
  // The app is handed over as a function because it is opened in beforeAll, which runs after this
  // block has declared its tests.
  tryFaults('saving settings', () => app, {
    request: { verb: 'PATCH', path: '/app/personal/charge-points/{id}' },
    press: () => app.store.dispatch(endpoints.updatePersonalChargePoint.initiate({ id: GARAGE, payload: settings })),
    isSaidDone,
    // A repeated save leaves the same name, so this can tell 0 from 1 but not 1 from 2.
    timesDone: async () => {
      const read = endpoints.getPersonalChargePointByChargePointId.initiate(GARAGE, { forceRefetch: true });
      return Number((await app.store.dispatch(read)).data?.name === settings.name);
    },
  });
  tryFaults('start', () => app, {
    request: START,
    press: start,
    // Presses that each report success must also report the same session. Two different ids make a
    // set of 2, which means that a repeated press has begun a second session.
    isSaidDone: (results) => isSaidDone(results) && new Set(results.map(({ data }) => data?.id)).size === 1,
    timesDone: async () => Number(Boolean(await atBackend())),
    refusals: [404, 408],
  });
  tryFaults('boost', () => app, {
    request: START,
    prepare,
    press: () => app.store.dispatch(endpoints.boostSession.initiate(GARAGE_EVSE)),
    // A boost goes out as a start, yet it has to come back with the session that was already
    // running and not with a new one.
    isSaidDone: (results) => results.every(({ data }) => data?.id === started?.id),
    // Compares with false strictly: if the session is gone, the value is undefined and the boost
    // counts as not done.
    timesDone: async () => Number((await atBackend())?.smartCharging?.enabled === false),
  });
  tryFaults('skipping the random delay', () => app, {
    request: { verb: 'POST', path: '/app/session/{id}/boost' },
    prepare,
    press: () => app.store.dispatch(SessionEndpoints.endpoints.boostRandomisedDelay.initiate(started?.id ?? '')),
    isSaidDone,
    timesDone: async () => Number((await atBackend())?.smartCharging?.enabled === false),
  });
  tryFaults('stop', () => app, {
    request: { verb: 'POST', path: '/app/session/{id}/end' },
    prepare,
    press: () => app.store.dispatch(endpoints.endPersonalSession.initiate(started?.id ?? '')),
    isSaidDone,
    // Stopping counts as well as finished, since the request has taken effect by then. Without a
    // session the result is 0.
    timesDone: async () => Number(Boolean((await atBackend())?.status.match(/stopping|finished/))),
    isSentAgain: true,
  });

  // The rows give the fault of the stop, the answer to the look at the chargers, and whether the
  // stop counts as done. The same empty list proves a stop whose answer was lost, but not one that
  // was refused with 406: there the charger may be missing because it was taken away, with the car
  // still charging.
  test.each([
    ['has left its charger', { loseAnswer: true }, { status: 200, body: { data: [] } }, true],
    ['goes on at a charger that was taken away', { status: 406 }, { status: 200, body: { data: [] } }, false],
    ['can’t be looked up after a refusal', { status: 406 }, { loseAnswer: true }, false],
  ])('a stop that fails, of a session that %s', async (_, fault, lookUp, isDone) => {
    await readChargers();
    await prepare();
    await app.control.intervene({ verb: 'POST', path: '/app/session/{id}/end', ...fault });
    await app.control.intervene({ verb: 'GET', path: '/app/personal/charge-points', ...lookUp });
    const stop = await app.store.dispatch(endpoints.endPersonalSession.initiate(started?.id ?? ''));
    expect(isSaidDone([stop])).toBe(isDone);
    // The look reads past the cached query. Were it a refetch, its failure would set this flag and
    // a page could show an error in place of the running session.
    expect(endpoints.getPersonalChargePoints.select()(app.store.getState()).isError).toBe(false);
  });

  test('a stop that doesn’t reach its charger is not called done: the car charges on', async () => {
    await readChargers();
    await prepare();
    // The EVSE is charging while the session's own status says nothing useful. Together with the
    // refusal that must not pass for a stop.
    await app.control.setHomeEvseStatus(GARAGE, 'charging');
    await app.control.changeSession(started?.id ?? '', { status: 'unknown' });
    await app.control.intervene({ verb: 'POST', path: '/app/session/{id}/end', status: 406 });
    const stop = await app.store.dispatch(endpoints.endPersonalSession.initiate(started?.id ?? ''));
    expect(isSaidDone([stop])).toBe(false);
  });

  // Though a GET, this request changes the session, and a second one undoes the first. So it can't
  // simply be sent again after a lost answer.
  const FLIP = { verb: 'GET', path: '/app/personal/session/{id}/toggleReimbursementEligibility' };
  // Goes through the SDK, so the app's cache learns nothing of it, as with a change on another
  // phone.
  const flipElsewhere = () =>
    app.sdk.sessions().getPersonalSessionBySessionIdToggleReimbursementEligibility({ session_id: started?.id ?? '' });
  // Each row wraps the app's own flip in one kind of trouble. Eligibility has to end up false in
  // each, however many flips the backend has counted.
  test.each([
    [
      'is lost',
      async (flip: () => Promise<unknown>) => {
        await app.control.intervene({ ...FLIP, loseAnswer: true });
        await flip();
      },
    ],
    [
      'comes after that of another phone',
      async (flip: () => Promise<unknown>) => {
        // The other phone has already set it to false, so the app's flip alone would turn it back
        // to true.
        await flipElsewhere();
        await flip();
      },
    ],
    [
      'is that to a request which the network has repeated',
      async (flip: () => Promise<unknown>) => {
        // A second flip reaches the backend while the first is held, which stands for one request
        // delivered twice: the two cancel each other out.
        const held = await app.control.hold(FLIP);
        const flipped = flip();
        await held.reached();
        await flipElsewhere();
        await held.letGo();
        await flipped;
      },
    ],
  ])('a session is marked as personal, though the answer %s', async (_, fail) => {
    await prepare();
    const id = started?.id ?? '';
    const { getFullSession, toggleReimbursement } = SessionEndpoints.endpoints;
    // Puts the session into the cache, whose entry is compared at the end along with the backend's
    // record.
    await app.store.dispatch(getFullSession.initiate(id));
    await fail(async () => {
      expect(isSaidDone([await app.store.dispatch(toggleReimbursement.initiate(id))])).toBe(true);
    });
    expect(getFullSession.select(id)(app.store.getState()).data?.reimbursementEligibility).toBe(false);
    expect((await atBackend())?.reimbursementEligibility).toBe(false);
  });

  // Share 702 is the pending one, so it can be accepted as well as declined.
  const request = { chargePointId: GARAGE, shareId: 702 };
  const SHARE = '/app/personal/charge-points/{id}/shares/{share}';
  test.each([
    [
      'giving a charger up',
      'DELETE',
      '/app/personal/charge-points/{id}',
      () => app.store.dispatch(endpoints.deletePersonalChargePoint.initiate(GARAGE)),
    ],
    [
      'accepting a request',
      'POST',
      `${SHARE}/accept`,
      () => app.store.dispatch(endpoints.createPersonalChargePointShareAccept.initiate(request)),
    ],
    [
      'declining it',
      'DELETE',
      SHARE,
      () => app.store.dispatch(endpoints.deletePersonalChargePointShare.initiate(request)),
    ],
  ])(
    '%s is done when the backend has done it: without an answer, or for somebody faster',
    async (_, verb, path, press) => {
      // With a status of 500 the backend hasn't done the work. The look finds the charger or the
      // request unchanged, so the error stands.
      await app.control.intervene({ verb, path, loseAnswer: true, status: 500 });
      expect(isSaidDone([await press()])).toBe(false);
      // Now the backend does the work and only the answer is lost: the look finds the charger or
      // share gone, or the share no longer pending.
      await app.control.intervene({ verb, path, loseAnswer: true });
      expect(isSaidDone([await press()])).toBe(true);
      // Builds on the press before, which has already changed the backend. The 404 alone isn't
      // success; the look that follows it is what decides.
      await app.control.intervene({ verb, path, status: 404 });
      expect(isSaidDone([await press()])).toBe(true);
    },
  );

  test('a refused start tells that the charger was taken back', async () => {
    await readChargers();
    // Without an owner and without shares, the user has no claim to the charger left at the
    // backend, while the cache still lists it.
    await app.control.changeCharger(GARAGE, { ownerId: null, shares: [] });
    expect((await start()).error).toMatchObject({ response: { status: 408 } });
    // The failed start has the chargers read again, and that new list drops this one. The other
    // charger shows that the list itself is still there.
    expect(charger(GARAGE)).toBeUndefined();
    expect(charger(HOLIDAY_HOME)).toBeDefined();
  });
});

test('a charger is claimed by its PIN, and given up', async () => {
  const { dispatch } = app.store;
  await readChargers();
  const claim = (pin: string) =>
    dispatch(endpoints.createPersonalChargePoints.initiate({ id: '610604', pin, confirm: false }));
  expect((await claim('0000')).error).toMatchObject({ response: { status: 403 } });
  await claim('2604');
  // A claim doesn't write the charger to the cache but invalidates the list, so the refetch has to
  // end before the charger can be expected.
  await running();
  expect(charger(604)).toBeDefined();
  // Giving up removes the charger from the cache directly, so no refetch has to be awaited here.
  await dispatch(endpoints.deletePersonalChargePoint.initiate(604));
  expect(charger(604)).toBeUndefined();
});

test('the owner accepts one share and ends another', async () => {
  const { dispatch } = app.store;
  const read = await dispatch(endpoints.getPersonalChargePointByChargePointIdShares.initiate(GARAGE));
  // In order: 701 is a member already, 702 still waits for the owner's answer.
  expect(read.data?.map(({ isPending }) => isPending)).toEqual([false, true]);
  await dispatch(endpoints.createPersonalChargePointShareAccept.initiate({ chargePointId: GARAGE, shareId: 702 }));
  await dispatch(endpoints.deletePersonalChargePointShare.initiate({ chargePointId: GARAGE, shareId: 701 }));
  const left = endpoints.getPersonalChargePointByChargePointIdShares.select(GARAGE)(app.store.getState()).data;
  expect(left).toEqual([expect.objectContaining({ id: 702, isPending: false })]);
});

test('a request that was withdrawn can’t be accepted, and leaves the list', async () => {
  // Inside this test the name stands for the endpoint and hides the helper that reads the cached
  // ids.
  const { getPersonalChargePointByChargePointIdShares: shares, createPersonalChargePointShareAccept } = endpoints;
  await app.store.dispatch(shares.initiate(GARAGE));
  await app.control.changeCharger(GARAGE, { shares: [] });
  const accept = createPersonalChargePointShareAccept.initiate({ chargePointId: GARAGE, shareId: 702 });
  // The look finds no such share and so can't call the acceptance done. It also takes the share
  // out of the cached list, which the next check relies on.
  expect((await app.store.dispatch(accept)).error).toMatchObject({ response: { status: 404 } });
  // Expects false and not just a falsy value: without a cached list the result would be undefined,
  // and the test would fail.
  expect(
    shares
      .select(GARAGE)(app.store.getState())
      .data?.some(({ id }) => id === 702),
  ).toBe(false);
});

test('a refused request for a share tells why', async () => {
  const ask = async () => {
    const request = { sharingCode: 'home-601-k7x2', timestamp: 1, userId: 1 };
    const { error } = await app.store.dispatch(endpoints.createPersonalChargePointShareRequestShare.initiate(request));
    // Gives undefined if the request succeeds, which matches neither expectation below.
    return error && toCreateRequestShareError(error);
  };
  expect(await ask()).toMatchObject({ status: 422, errors: { timestamp: [expect.any(String)] } });
  const path = '/app/personal/charge-points/shares/request-share';
  await app.control.intervene({ verb: 'POST', path, loseAnswer: true });
  // A lost answer carries no reason, so what is left to tell is an empty object and not an
  // exception.
  expect(await ask()).toEqual({});
});

test.each([
  ['an update', GARAGE, true],
  ['none', HOLIDAY_HOME, false],
])('firmware: %s', async (_, id, expected) => {
  if (!expected)
    await app.control.intervene({
      verb: 'GET',
      path: '/app/personal/charge-points/{id}/firmware-updates/check',
      loseAnswer: true,
    });
  const check = await app.store.dispatch(endpoints.getPersonalChargerFirmwareCheck.initiate(id));
  // A check that fails reads as no update, with false as data and no error, so a screen needn't
  // handle a failure of its own.
  expect([check.data, check.error]).toEqual([expected, undefined]);
});

test('an update of the firmware shows as soon as it is asked for', async () => {
  await readChargers();
  await app.store.dispatch(endpoints.firmwareUpdate.initiate(GARAGE));
  // The mutation itself answers null. The status comes from the read of the chargers that it makes
  // afterwards, without waiting for an event.
  expect(charger(GARAGE)?.latestFirmwareUpdateExecution?.status).toBe('scheduled');
});

describe('news of the backend', () => {
  // Builds news of the garage's EVSE. Unless a session is passed in, the news has none, which is
  // the case that the tests below are about.
  const evse = (members: Partial<PersonalChargePointEvse>) =>
    ({ id: GARAGE_EVSE, identifier: '610601', status: 'charging', ...members }) as PersonalChargePointEvse;
  const session = (id: string) => ({ id }) as ChargingSession;

  test('an EVSE keeps its session until another comes', async () => {
    const { dispatch } = app.store;
    await readChargers();
    const shown = () => charger(GARAGE)?.evses[0];
    dispatch(replaceHomeEvse(evse({ session: session('1') })));
    // This news names no session. The one known before has to survive, while the status changes.
    dispatch(replaceHomeEvse(evse({ status: 'finishing' })));
    expect(shown()).toMatchObject({ status: 'finishing', session: { id: '1' } });
    dispatch(replaceHomeEvse(evse({ session: session('2') })));
    expect(shown()?.session?.id).toBe('2');

    // Compares by identity: news of an EVSE that isn't listed must leave the very same array, so
    // that nothing which depends on it is updated.
    const before = chargers();
    dispatch(replaceHomeEvse(evse({ id: 1 })));
    expect(chargers()).toBe(before);
  });

  // The rows give the session's last status, the EVSE's new one, and the session that is left. A
  // finished session goes once the EVSE is occupied again, and a starting one goes when the EVSE
  // is back at ready. A finished one stays while the EVSE is ready, and a lost connection doesn't
  // end an active one.
  test.each([
    ['finished', 'occupied', undefined],
    ['starting', 'ready', undefined],
    ['finished', 'ready', '1'],
    ['active', 'no_connection', '1'],
  ] as const)('of a session that was %s an EVSE that is %s keeps %s', async (was, status, kept) => {
    const { dispatch } = app.store;
    await readChargers();
    dispatch(replaceHomeEvse(evse({ session: { ...session('1'), status: was } })));
    dispatch(replaceHomeEvse(evse({ status })));
    expect(charger(GARAGE)?.evses[0]?.session?.id).toBe(kept);
  });

  test('the end of a session reaches its charger, unless another has followed it', async () => {
    const { dispatch } = app.store;
    await readChargers();
    dispatch(replaceHomeEvse(evse({ session: session('2') })));
    // Session 2 is at the charger, so its end is taken over. The end of 1 has the same EVSE but
    // another id and must not replace it.
    for (const id of ['2', '1'])
      dispatch(takeEndedSession({ ...session(id), evseId: '610601', isPersonal: true, status: 'failed' }));
    // An event of the earlier session, which was just paid.
    dispatch(takeChangedSession({ ...session('1'), evseId: '610601', isPersonal: true, status: 'finished' }));
    expect(charger(GARAGE)?.evses[0]?.session).toMatchObject({ id: '2', status: 'failed' });
  });

  test('a charger and a share are listed once, however often they are announced', async () => {
    const { dispatch } = app.store;
    await readChargers();
    await dispatch(endpoints.getPersonalChargePointByChargePointIdShares.initiate(GARAGE));
    const garage = charger(GARAGE);
    if (!garage) throw new Error('No charger');
    const cabin = { ...garage, id: 700, name: 'Cabin' };
    dispatch(replaceHomeCharger(cabin));
    // Replacing applies to listed chargers alone: 700 is unknown, so nothing is added.
    expect(charger(700)).toBeUndefined();
    dispatch(addOrUpdateGetPersonalChargePoints(cabin));
    // The second announcement has the same id, so it renames the entry instead of adding another.
    // Hut therefore appears once, at the end of the list.
    dispatch(addOrUpdateGetPersonalChargePoints({ ...cabin, name: 'Hut' }));
    dispatch(removeHomeCharger(HOLIDAY_HOME));
    expect(chargers()?.map(({ name }) => name)).toEqual(['Garage', 'Courtyard', 'Hut']);

    const share = { id: 709, userName: 'Eve', isPending: true, sharedOn: '' };
    dispatch(addOrUpdateHomeChargerShare(GARAGE, share));
    dispatch(addOrUpdateHomeChargerShare(GARAGE, share));
    expect(shares()).toEqual([701, 702, 709]);
  });

  // A list made from one announced charger would pass for the complete one, and the user's other
  // chargers would seem to be gone.
  test('make no list that nobody has read', () => {
    app.store.dispatch(addOrUpdateGetPersonalChargePoints({ id: 1 } as Parameters<typeof replaceHomeCharger>[0]));
    expect(chargers()).toBeUndefined();
  });
});

describe('news and answers overtake each other', () => {
  const LIST = { verb: 'GET', path: '/app/personal/charge-points' };
  const status = () => charger(GARAGE)?.evses[0]?.status;
  // Plays the event of a car that begins to charge. The members passed in come last and so
  // override the defaults, such as the id or the status.
  const begin = (session: Partial<ChargingSession> = {}) => {
    const evse = charger(GARAGE)?.evses[0];
    if (!evse) throw new Error('No EVSE');
    const active = { id: '1', evseId: evse.identifier, isPersonal: true, status: 'active', ...session };
    app.store.dispatch(replaceHomeEvse({ ...evse, status: 'charging', session: active as ChargingSession }));
  };

  // Each request goes out first, then the car begins to charge, then the answer is let go. What
  // counts is the time of asking and not of arrival, so the older answer can't set the EVSE back.
  test.each([
    [
      'a list',
      LIST,
      () => app.store.dispatch(endpoints.getPersonalChargePoints.initiate(undefined, { forceRefetch: true })),
    ],
    ['a second look', LIST, () => app.store.dispatch(endpoints.rereadPersonalChargePoints.initiate())],
    [
      'a new name',
      { verb: 'PATCH', path: '/app/personal/charge-points/{id}' },
      () =>
        app.store.dispatch(endpoints.updatePersonalChargePoint.initiate({ id: GARAGE, payload: { name: 'Carport' } })),
    ],
  ])('%s that was asked for before the car charged doesn’t undo that', async (_, request, ask) => {
    await readChargers();
    const held = await app.control.hold(request);
    const answer = ask();
    await held.reached();
    begin();
    await held.letGo();
    await answer;
    expect(status()).toBe('charging');
  });

  test('figures on their way don’t undo the end of a session', async () => {
    await readChargers();
    begin({ status: 'finished' });
    // Arrives after the end but still says active, as figures sent shortly before it would. An
    // ended session isn't revived by them.
    app.store.dispatch(
      takeChangedSession({ id: '1', evseId: '610601', isPersonal: true, status: 'active' } as ChargingSession),
    );
    expect(charger(GARAGE)?.evses[0]?.session?.status).toBe('finished');
  });

  test('a charger that is taken away while the reader’s car charges stays until that is over', async () => {
    const { dispatch } = app.store;
    await readChargers();
    const { data: session } = await dispatch(endpoints.startPersonalSession.initiate({ evseId: GARAGE_EVSE }));
    begin(session);
    // The session is still running, so the charger is marked as taken away instead of being
    // removed. Otherwise the user would lose the way to stop the car.
    dispatch(removeHomeCharger(GARAGE));
    // The backend may drop the charger from its list at once.
    await app.control.intervene({ ...LIST, status: 200, body: { data: [] } });
    await dispatch(endpoints.rereadPersonalChargePoints.initiate());
    // News from the backend doesn't carry the app's own mark. It is stripped here to check that
    // replacing the charger keeps it.
    const { isTakenAway: _, ...news } = charger(GARAGE) ?? {};
    dispatch(replaceHomeCharger(news as Parameters<typeof replaceHomeCharger>[0]));
    expect(chargers()).toMatchObject([{ id: GARAGE, isTakenAway: true }]);

    // The user may no longer be allowed to read the session either.
    await app.control.intervene({ ...LIST, status: 200, body: { data: [] } });
    // When the session can't be read, the charger is returned as it was last known, so it remains
    // in the answer.
    await app.control.intervene({ verb: 'GET', path: '/app/session/{id}', status: 403 });
    expect((await dispatch(endpoints.rereadPersonalChargePoints.initiate())).data).toMatchObject([{ id: GARAGE }]);

    // Without events, only a read of the session tells that it has ended.
    await app.control.changeSession(session?.id ?? '', { status: 'finished' });
    await app.control.intervene({ ...LIST, status: 200, body: { data: [] } });
    await dispatch(endpoints.rereadPersonalChargePoints.initiate());
    expect(charger(GARAGE)?.evses[0]?.session?.status).toBe('finished');
    // The same call that only marked the charger before removes it now, as its session has
    // finished.
    dispatch(removeHomeCharger(GARAGE));
    expect(chargers()).toEqual([]);
  });
});

test('a member who leaves while the members are first read isn’t shown as one', async () => {
  const { dispatch } = app.store;
  const [charge_point_id, share_id] = [GARAGE, 701];
  // Keeps the members as they are before the departure. The held read answers with them later and
  // is out of date by then.
  const before = await app.sdk.personal().getPersonalChargePointByChargePointIdShares({ charge_point_id });
  const path = '/app/personal/charge-points/{id}/shares';
  const held = await app.control.hold({ verb: 'GET', path, status: 200, body: before });
  const read = dispatch(endpoints.getPersonalChargePointByChargePointIdShares.initiate(GARAGE));
  await held.reached();
  await app.sdk.personal().deletePersonalChargePointShare({ charge_point_id, share_id });
  // No list is cached yet, so there is nothing to remove 701 from. The news has to be remembered
  // until the read under way is answered.
  dispatch(removeHomeChargerShare(GARAGE, share_id));
  await held.letGo();
  await read;
  // Lets queries that are still running finish, so that the comparison sees the list as it finally
  // stands.
  await running();
  expect(shares()).toEqual([702]);
});

test('requests that came while the app was away aren’t lost to one that comes as they are read', async () => {
  const { dispatch } = app.store;
  const { getPersonalChargePointByChargePointIdShares: read } = endpoints;
  await dispatch(read.initiate(GARAGE));
  const [first] = read.select(GARAGE)(app.store.getState()).data ?? [];
  if (!first) throw new Error('No share');
  const share = (id: number) => ({ ...first, id });
  const path = '/app/personal/charge-points/{id}/shares';
  // 704 and 705 are known from this answer alone, 706 from the news alone. Dropping the answer as
  // outdated would lose the first two, and taking it as it is would lose the third.
  const body = [701, 702, 704, 705].map(share);
  const held = await app.control.hold({ verb: 'GET', path, status: 200, body });
  const answer = dispatch(read.initiate(GARAGE, { forceRefetch: true }));
  await held.reached();
  dispatch(addOrUpdateHomeChargerShare(GARAGE, share(706)));
  await held.letGo();
  await answer;
  expect(shares()).toEqual([701, 702, 704, 705, 706]);
});

describe('the last look before a start at home', () => {
  const LIST = { verb: 'GET', path: '/app/personal/charge-points' };
  // Sets what the page shows, in the cache and not at the backend. A price of 0 makes the tariff
  // null, which stands for no price at all.
  const show = (price: number | undefined) => {
    const facts = { id: 31, type: 'duration+energy', currencyId: 1, operatorCountry: 'DE' } as const;
    const tariff = price ? { ...facts, pricing: { pricePerKwh: price } } : null;
    app.store.dispatch(
      util.updateQueryData('getPersonalChargePoints', undefined, (list) => {
        for (const { evses } of list) for (const evse of evses) evse.tariff = tariff;
      }),
    );
  };
  // At the backend the first EVSE has no price and the second has one, whatever the cache is made
  // to show.
  const [FREE, PRICED] = [GARAGE_EVSE, 60_603];
  const NEWS = { news: [expect.stringMatching(/per kWh/)] };
  // Takes the offer from the cache, as a page would, so the prices set there are what the
  // backend's are compared with.
  const look = (evseId: number) => {
    const offer = chargers()
      ?.flatMap(({ evses }) => evses)
      .find(({ id }) => id === evseId);
    if (!offer) throw new Error('Nothing to start');
    return app.store.dispatch(lookBeforeHomeStart(offer, ({ pricing }) => [`${pricing.pricePerKwh} per kWh`]));
  };

  // The rows give the verdict, the EVSE, the price shown beforehand and the backend's answer. A
  // price that is new or different is news. One that has fallen away is not, and a missing charger
  // is left for the start itself to refuse. A failed read is unread, whether or not a price is
  // shown.
  test.each([
    ['finds the price of the page', 'same', PRICED, undefined, {}],
    ['finds another price', NEWS, PRICED, 0.01, {}],
    ['finds a price where the page had none', NEWS, PRICED, 0, {}],
    ['finds a charger that is free by now', 'same', FREE, 0.01, {}],
    ['finds no charger, as the backend will say', 'same', FREE, undefined, { status: 200, body: { data: [] } }],
    ['fails where a price is shown', 'unread', PRICED, undefined, { status: 500 }],
    ['fails where none is', 'unread', FREE, undefined, { status: 500 }],
  ])('%s: %s', async (_, verdict, evseId, shownPrice, answer) => {
    await readChargers();
    // Has to follow the read, as there is no list to change before it. The comparison with
    // undefined lets the 0 through, which a plain truth test would skip.
    if (shownPrice !== undefined) show(shownPrice);
    if ('status' in answer) await app.control.intervene({ ...LIST, ...answer });
    expect(await look(evseId)).toEqual(verdict);
  });

  test('doesn’t go by a read that began earlier', async () => {
    await readChargers();
    show(0.01);
    // The older read will answer with the 0.01 that is on the page. If the look joined it, it
    // would find the same price and miss the backend's real one.
    const held = await app.control.hold({ ...LIST, status: 200, body: { data: chargers() } });
    void app.store.dispatch(endpoints.getPersonalChargePoints.initiate(undefined, { forceRefetch: true }));
    await held.reached();
    const verdict = look(PRICED);
    await held.letGo();
    expect(await verdict).toEqual(NEWS);
  });

  test('doesn’t wait long for an answer', async () => {
    await readChargers();
    const held = await app.control.hold(LIST);
    // The answer is still held at this point, so the look has to give up by itself for the test to
    // go on.
    expect(await look(PRICED)).toBe('unread');
    // Releases the request and waits for what is left, so that it doesn't run on into the reset or
    // the closing of the app.
    await held.letGo();
    await running();
  });
});

/*
 * Drives the session hooks and the app's store against a test backend whose answers can be held,
 * lost or replaced, and compares what the screen says with what the backend has done. Each test
 * begins with a reset backend, a signed-in user and a newly opened hook, shared through app and
 * screen. A typical test sets up a fault, presses a handler and then waits for a state, since
 * answers arrive in their own time.
 */
import { api } from '@/app/cache/api';
import { offline, online, setCurrentAppState } from '@/app/state/genericAppState';
import type { SmartChargingScheduleTypeEnum, StartSessionPayload } from '@/backend_client';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { eventually } from '../../../../../test/eventually';
import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { tryFaults } from '../../../../../test/tryFaults';
import { useCatchUpWithSessions } from '../../data/freshness/useCatchUpWithSessions';
import { readOngoingSessionsAgain, removeSessionFromActiveSessionCache } from '../../data/ongoing/activeSessionCache';
import { useCurrentSchedule } from '../../data/ongoing/useSessionAt';
import { isBoosted } from '../../data/rules/smartCharging';
import { SessionEndpoints } from '../../data/SessionEndpoints';
import { takeChangedSession } from '../../data/sessionNews';
import { selectActiveSessionEvseErrorCode, setActiveSessionEvseErrorCode } from '../../data/sessionSlice';
import { useChargingSession } from './useChargingSession';

// The wallet's sheet needs a screen; these sessions are paid by card.
jest.mock('@/features/payments/components/platform_pay/usePlatformPayConfirm', () => ({
  usePlatformPayConfirm: () => ({}),
}));

const START = { verb: 'POST', path: '/app/session/start' };
const END = { verb: 'POST', path: '/app/session/{id}/end' };
const CHANGE = { verb: 'PATCH', path: '/app/session/{id}' };
const LIST = { verb: 'GET', path: '/app/session/ongoing' };
const EVSE = 20_001;
const OFF_PEAK: StartSessionPayload['smartCharging'] = {
  enabled: true,
  mode: 'optimised_off_peak_dynamic_pricing',
  top_up_kwh: 20,
  charge_by_time: '06:00',
};

const CARD = { paymentId: 201, isPlatformPay: false };

let app: TestApp;
let screen: Awaited<ReturnType<typeof openScreen>>;

/**
 * useCatchUpWithSessions is mounted beside the controls, so that what it reads reaches the store
 * they use. The schedule's step is added because the controls don't return it.
 */
const openScreen = () =>
  runHook(app, () => {
    useCatchUpWithSessions(true);
    const control = useChargingSession();
    return { ...control, step: useCurrentSchedule(control.activeSession?.id)?.type };
  });
/** Switched off once a screen is open: its hook then changes by itself, with the backend's answers. */
const letReactAct = (isOn: boolean) => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: isOn });
/**
 * Read anew at each call: current changes as the hook renders, and screen itself is replaced in
 * each test.
 */
const shown = () => screen.current.activeSession;
/**
 * Takes a function, because the state has to be read afresh at each try.
 */
const until = (holds: () => unknown) => eventually(() => expect(holds()).toBeTruthy());
/**
 * Asks the backend past the app's cache, so that the app's claims can be held against what was
 * really done.
 */
const running = async () => (await app.sdk.sessions().getSessionOngoing({})).flatMap(({ sessions }) => sessions);
/**
 * Starts a session without telling the app's store, as another device would.
 */
const startElsewhere = async (smartCharging?: StartSessionPayload['smartCharging']) =>
  (await app.sdk.sessions().createSessionStart({ payload: { evseId: EVSE, paymentMethodId: 201, smartCharging } }))
    .session;
/**
 * Brings a running session into the app without pressing Start. It waits for the EVSE, which is
 * known only once the location is read and which a boost needs if the charger has finished.
 */
const charge = async (smartCharging?: StartSessionPayload['smartCharging']) => {
  const session = await startElsewhere(smartCharging);
  app.store.dispatch(takeChangedSession(session));
  await until(() => screen.current.evse);
  return session;
};
const start = () => screen.current.handleStartSession({ evseId: EVSE }, CARD);
const timesAsked = async ({ verb, path }: typeof START) => (await app.control.requests(verb, path)).length;

beforeAll(async () => {
  app = await openApp();
});
// The user is signed in before the screen opens, and act is switched off only after it has, so
// that later answers may change the hook by themselves.
beforeEach(async () => {
  await app.control.reset();
  await app.control.holdSessions('starting', 'stopping');
  await app.holdToken();
  app.store.dispatch(setIsAuthenticated(true));
  screen = await openScreen();
  letReactAct(false);
  // Lets the queries that are already running finish; otherwise a fault meant for a test's own
  // request could be spent on them.
  await Promise.all(app.store.dispatch(api.util.getRunningQueriesThunk()));
});
// Restoring the mocks also brings back the true clock. act is on again for the unmount, and the
// app's state and cache are reset so that no session is carried into the next test.
afterEach(async () => {
  jest.restoreAllMocks();
  letReactAct(true);
  screen.unmount();
  app.store.dispatch(AuthenticationService.resetAppState());
  app.store.dispatch(api.util.resetApiState());
});
afterAll(() => app.close());

// isSaidDone asks the screen and timesDone the backend, so a start that is shown but not made, or
// made twice, can be told apart.
tryFaults('starting', () => app, {
  request: START,
  refusals: [403, 408, 503],
  press: start,
  isSaidDone: () => screen.current.hasRunningSession,
  timesDone: async () => (await running()).length,
});

tryFaults('ending', () => app, {
  request: END,
  refusals: [406, 408, 503],
  prepare: charge,
  press: () => screen.current.handleEndSession(),
  isSaidDone: () => {
    const { hasSessionEndedSuccessfully, sessionEndError } = screen.current;
    // Checked at each reading: there must be an error exactly when the end isn't said to have
    // succeeded.
    expect(Boolean(sessionEndError)).toBe(!hasSessionEndedSuccessfully);
    return shown()?.status === 'stopping' && hasSessionEndedSuccessfully;
  },
  timesDone: async () => (await running()).filter(({ status }) => status === 'stopping').length,
  isSentAgain: true,
});

tryFaults('boosting', () => app, {
  request: CHANGE,
  // The session needs smart charging that is switched on, or there would be nothing to boost.
  prepare: () => charge(OFF_PEAK),
  press: () => screen.current.handleBoostSession(),
  isSaidDone: () => !screen.current.hasUpdateSessionError,
  timesDone: async () => (await running()).filter(isBoosted).length,
});

// Both changes are made at once and the first is held on its way. If the second went ahead, the
// first would land last and switch smart charging on again; [false] shows that the order was kept.
test('a session that is to charge at once does, however slow its new schedule is to get through', async () => {
  const { id: sessionId } = await charge(OFF_PEAK);
  const first = await app.control.hold(CHANGE);
  const changes = [OFF_PEAK, { enabled: false } as const].map((smartCharging) =>
    app.store.dispatch(SessionEndpoints.endpoints.updateSession.initiate({ sessionId, smartCharging })),
  );
  await first.reached();
  // Gives the second change time to overtake the first, if it could.
  await running();
  await first.letGo();
  await Promise.all(changes);
  expect((await running()).map(({ smartCharging }) => smartCharging?.enabled)).toEqual([false]);
});

// The second check is sent while the first one's refusal is held. When that late 403 arrives it
// must be ignored, so the wait ends with no check under way and no failure.
test('a check that was sent before the last change doesn’t say whether a start is possible', async () => {
  const ask = () => screen.current.handleCheckCanStartSession(EVSE, CARD);
  const held = await app.control.hold({
    ...START,
    verb: 'OPTIONS',
    status: 403,
    body: { message: 'Too little credit.' },
  });
  ask();
  await held.reached();
  ask();
  await held.letGo();
  await until(() => !screen.current.isFetchingCanSessionStart && !screen.current.hasCheckSessionStartFailed);
});

test('a check that gets no answer neither holds Start back nor blames the card', async () => {
  const held = await app.control.hold({ ...START, verb: 'OPTIONS' });
  screen.current.handleCheckCanStartSession(EVSE, CARD);
  await held.reached();
  // The answer is still held here, so the hook has to give up waiting by itself.
  await until(() => !screen.current.isFetchingCanSessionStart);
  expect(screen.current).toMatchObject({ hasCheckSessionStartFailed: false, sessionError: undefined });
  await held.letGo();
}, 10_000);

// Runs the same two scenarios for a start, an end and a boost. isShown looks for the new state on
// the screen and, for the last two, also for the absence of an error.
describe.each([
  { request: START, prepare: async () => {}, press: start, isShown: () => shown()?.status === 'starting' },
  {
    request: END,
    prepare: charge,
    press: () => screen.current.handleEndSession(),
    isShown: () => shown()?.status === 'stopping' && !screen.current.sessionEndError,
  },
  {
    request: CHANGE,
    prepare: () => charge(OFF_PEAK),
    press: () => screen.current.handleBoostSession(),
    isShown: () => shown()?.smartCharging?.enabled === false && !screen.current.hasUpdateSessionError,
  },
])('$request.verb $request.path', ({ request, prepare, press, isShown }) => {
  // The change's answer is lost, and those of five reads after it. Until the network is back
  // nobody can tell whether the change was made, so the press must not report an error; afterwards
  // the true state has to be read and shown.
  test('made while the network fails: shown as it is once the network is back, and not before', async () => {
    await prepare();
    await app.control.intervene({ ...request, loseAnswer: true });
    await app.control.intervene({ verb: 'GET', path: '*', loseAnswer: true, times: 5 });
    app.store.dispatch(offline());
    await press();
    expect([screen.current.sessionError, screen.current.sessionEndError]).toEqual([undefined, undefined]);
    app.store.dispatch(online());
    await until(isShown);
  });

  test('answered while the app is in the background', async () => {
    await prepare();
    // Not awaited yet, so that the app goes to the background while the request is still under
    // way.
    const pressed = press();
    app.store.dispatch(setCurrentAppState('background'));
    await pressed;
    app.store.dispatch(setCurrentAppState('active'));
    await until(isShown);
  });
});

test('two presses send one start', async () => {
  // The second press comes before the first is answered; pressed one after the other, they would
  // not test this.
  await Promise.all([start(), start()]);
  expect(await timesAsked(START)).toBe(1);
});

test('a start whose answer is lost shows also when the list fails at first', async () => {
  await app.control.intervene({ ...START, loseAnswer: true });
  await app.control.intervene({ ...LIST, status: 503 });
  await start();
  await until(shown);
  // Nothing left waiting proves that both faults were met, and that the session didn't show
  // without them.
  expect(await app.control.waitingInterventions()).toEqual([]);
});

// The empty list is asked for before the start but arrives after it. Taken at its word, it would
// drop the session that has just begun.
test('a list that was asked for before a start does not wipe it', async () => {
  const answer = await app.control.hold({ ...LIST, status: 200, body: [] });
  const list = app.store.dispatch(readOngoingSessionsAgain());
  await answer.reached();
  await start();
  await answer.letGo();
  await list;
  await until(shown);
});

// While the end is held, the session finishes and is removed from the cache. The late answer must
// not put it back, so the cache itself is read at the end.
test('the late answer to an end does not bring back a session whose summary has opened', async () => {
  const session = await charge();
  const answer = await app.control.hold(END);
  const end = screen.current.handleEndSession();
  app.store.dispatch(takeChangedSession({ ...session, status: 'finished' }));
  app.store.dispatch(removeSessionFromActiveSessionCache(session.id));
  await answer.letGo();
  await end;
  expect(SessionEndpoints.endpoints.getOngoingSessions.select()(app.store.getState()).data).toEqual([]);
});

test('a stop that was accepted and never came is told, and can be tried again', async () => {
  await charge();
  await app.control.intervene({ ...END, status: 200, body: {} });
  await screen.current.handleEndSession();
  await until(() => screen.current.hasSessionEndedSuccessfully);

  // With the clock 60,000 ms ahead, useMinutesSinceStop gives at least floor(60,000 / 60,000) = 1.
  // The true now is taken out first, as the mock would otherwise call itself. Opening a new screen
  // shows that the accepted stop is remembered beyond the old one.
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  letReactAct(true);
  screen.unmount();
  screen = await openScreen();
  letReactAct(false);
  await until(() => screen.current.sessionEndError);
  expect(screen.current.hasSessionEndedSuccessfully).toBe(false);
  await screen.current.handleEndSession();
  await until(() => screen.current.hasSessionEndedSuccessfully);
});

// For a charger that is finishing, useSessionBoost sends a start and no update, so the 404 is set
// on the start. The failure shows only as hasUpdateSessionError: the boost resets the start's own
// error, which leaves sessionError undefined.
test('a boost after the charger has finished starts anew by the EVSE’s id, and tells when that fails', async () => {
  app.store.dispatch(takeChangedSession({ ...(await charge(OFF_PEAK)), evseStatus: 'finishing' }));
  await until(() => shown()?.evseStatus === 'finishing');
  await app.control.intervene({ ...START, status: 404 });
  await screen.current.handleBoostSession();
  await until(() => screen.current.hasUpdateSessionError);
  const starts = await app.control.requests(START.verb, START.path);
  expect(starts.at(-1)?.body).toEqual({ evseId: EVSE, smartCharging: { enabled: false } });
  expect(screen.current.sessionError).toBeUndefined();
});

test('the cheap hours begin by the clock, without any news', async () => {
  const session = await charge();
  const step = (type: SmartChargingScheduleTypeEnum, inMs: number) => ({
    type,
    timestamp: new Date(Date.now() + inMs).toISOString(),
  });
  // One step began 1 ms ago and the other begins in 2 seconds. The test sends nothing after this,
  // so the passing of time has to turn waiting into charging.
  const smartChargingSchedule = [step('waiting', -1), step('charging', 2000)];
  app.store.dispatch(takeChangedSession({ ...session, smartChargingSchedule }));
  await until(() => screen.current.step === 'waiting');
  await until(() => screen.current.step === 'charging');
});

test('a refusal whose message is no text gets the general one', async () => {
  await app.control.intervene({ ...START, status: 412, body: { message: { en: 'Closed' } } });
  await start();
  await until(() => screen.current.sessionError);
  expect(screen.current.sessionError?.errorMessage).toMatch(/could not be started/);
});

// The same session arriving again keeps the code, and one with another id clears it. '99999' only
// has to differ from the id of the session in use.
test('a charger’s error stays with its session, and is gone at the next', async () => {
  const errorCode = () => selectActiveSessionEvseErrorCode(app.store.getState());
  const session = await charge();
  app.store.dispatch(setActiveSessionEvseErrorCode('GroundFailure'));
  app.store.dispatch(takeChangedSession(session));
  expect(errorCode()).toBe('GroundFailure');
  app.store.dispatch(takeChangedSession({ ...session, id: '99999' }));
  expect(errorCode()).toBeUndefined();
});

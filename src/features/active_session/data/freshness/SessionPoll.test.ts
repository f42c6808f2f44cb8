import { userStay } from '@/app/state/userStay';
import type { ChargingSession } from '@/backend_client';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { OngoingSessionsEndpoints } from '../ongoing/OngoingSessionsEndpoints';
import { selectActiveSessionsLastUpdatedAt, setActiveSessionLastUpdatedAt } from '../sessionSlice';
import { SessionPoll, type SessionPollOptions } from './SessionPoll';

const FIRST = 30_001;
const SECOND = 30_003;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
  const sessions = [FIRST, SECOND].map((id) => ({ id: String(id), locationId: 1 }) as ChargingSession);
  for (const { id } of sessions) await app.control.changeSession(id, { locationId: 1, summarySeen: false });
  const value = [{ locationId: 1, sessions }];
  app.store.dispatch(
    OngoingSessionsEndpoints.util.upsertQueryEntries([{ endpointName: 'getOngoingSessions', arg: undefined, value }]),
  );
});
afterAll(() => app.close());
beforeEach(() => app.control.forgetRequests());

const start = (options: SessionPollOptions) => {
  const now = Date.now();
  const waits: number[] = [];
  let next: (() => Promise<void>) | undefined;
  const poll = new SessionPoll(app.store, {
    now: () => now,
    after: (delay, run) => {
      waits.push(delay);
      next = run;
      return () => {
        next = undefined;
      };
    },
  });
  return {
    waits,
    stop: poll.start(options),
    isWaiting: () => next !== undefined,
    /** Runs the next look, with sessions that have been silent for so long. */
    look: (silences: Record<number, number>) => {
      const times = Object.entries(silences).map(([id, silence]) => [id, now - silence]);
      app.store.dispatch(setActiveSessionLastUpdatedAt(Object.fromEntries(times)));
      const run = next;
      next = undefined;
      return run?.();
    },
    asked: async () => (await app.control.requests()).map(({ path }) => Number(path.split('/').at(-1))),
  };
};

test('the app reads every running session that has been silent for longer than the interval', async () => {
  const poll = start({ interval: 40_000 });
  await poll.look({ [FIRST]: 40_000, [SECOND]: 40_001 });
  expect(await poll.asked()).toEqual([SECOND]);
  await poll.look({ [FIRST]: 39_000, [SECOND]: 39_000 });
  expect(await poll.asked()).toEqual([SECOND]);
  expect(poll.waits).toEqual([40_000, 40_000, 40_000]);
});

test('a clock that was set back since the last news doesn’t keep a session from being read', async () => {
  const poll = start({ interval: 40_000 });
  await poll.look({ [FIRST]: -3_600_000, [SECOND]: 0 });
  expect(await poll.asked()).toEqual([FIRST]);
});

test('a session that can’t be read is due again; the other is up to date', async () => {
  await app.control.intervene({ verb: 'GET', path: `/app/session/${FIRST}`, status: 500 });
  const poll = start({ interval: 40_000 });
  const longAgo = Date.now() - 60_000;
  await poll.look({ [FIRST]: 60_000, [SECOND]: 60_000 });
  const { [FIRST]: first, [SECOND]: second } = selectActiveSessionsLastUpdatedAt(app.store.getState());
  expect([Number(first) <= longAgo, Number(second) > longAgo]).toEqual([true, true]);
});

test('a session that is being stopped is looked at at once, then ever more slowly', async () => {
  const poll = start({ interval: 5000, sessionId: FIRST });
  await poll.look({ [FIRST]: 1000, [SECOND]: 60_000 });
  for (let read = 1; read <= 3; read += 1) await poll.look({ [FIRST]: 6000 });
  expect(poll.waits).toEqual([0, 5000, 5000, 10_000, 15_000]);
  expect(await poll.asked()).toEqual([FIRST, FIRST, FIRST]);
});

test('a poll that is ended during a read never looks again', async () => {
  const poll = start({ interval: 40_000 });
  const look = poll.look({ [FIRST]: 60_000 });
  poll.stop();
  await look;
  expect(poll.isWaiting()).toBe(false);
});

test('an answer that comes after its user has left is dropped', async () => {
  const answer = await app.control.hold({ verb: 'GET', path: `/app/session/${SECOND}` });
  const look = start({ interval: 40_000 }).look({ [SECOND]: 50_000 });
  await answer.reached();
  userStay.end();
  const { session } = app.store.getState();
  await answer.letGo();
  await look;
  expect(app.store.getState().session).toBe(session);
});

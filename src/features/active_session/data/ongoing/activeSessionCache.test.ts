import { api } from '@/app/cache/api';
import { nextTurn } from '@/app/cache/news';
import type { ChargingSession, SessionStatusEnum } from '@/backend_client';

import { openApp, type TestApp } from '../../../../../test/openApp';
import {
  removeSessionFromActiveSessionCache,
  selectOngoingSessions,
  updateActiveSessionCache,
} from './activeSessionCache';
import { OngoingSessionsEndpoints } from './OngoingSessionsEndpoints';
import { sessionsIn } from './placeSession';

const { getOngoingSessions } = OngoingSessionsEndpoints.endpoints;
const LIST = { verb: 'GET', path: '/app/session/ongoing', status: 200 };

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
beforeEach(() => void app.store.dispatch(api.util.resetApiState()));
afterAll(() => app.close());

let id = 0;
const inState = (status: string, itsId = id) =>
  ({ id: String(itsId), status, locationId: 7 }) as Pick<ChargingSession, 'id'> as ChargingSession;
const shown = () =>
  sessionsIn(selectOngoingSessions(app.store.getState()).data ?? []).map(
    (session) => `${session.id} ${session.status}`,
  );
const read = async (sessions: ChargingSession[], meanwhile: () => void = () => undefined) => {
  const held = await app.control.hold({ ...LIST, body: [{ locationId: 7, sessions }] });
  const answer = app.store.dispatch(getOngoingSessions.initiate(undefined, { forceRefetch: true }));
  await held.reached();
  meanwhile();
  await held.letGo();
  await answer;
};

type Status = SessionStatusEnum | 'paused';

test.each<[string, Status, Status, 'event' | 'answer' | 'late answer', Status]>([
  ['a late answer after the end', 'finished', 'stopping', 'late answer', 'finished'],
  ['a late event after the end', 'finished', 'stopping', 'event', 'finished'],
  ['an overtaken answer that has come further', 'active', 'stopping', 'late answer', 'stopping'],
  ['a charger that did not stop after all', 'stopping', 'active', 'event', 'active'],
  ['an overtaken end of one in a state unknown to the app', 'paused', 'finished', 'late answer', 'finished'],
  ['an ended session that is read to run again', 'finished', 'active', 'answer', 'active'],
])('%s', async (_, known, fresh, kind, holds) => {
  id += 1;
  const { dispatch } = app.store;
  await read([inState('starting')]);
  const early = nextTurn();
  dispatch(updateActiveSessionCache(inState(known)));
  const asked = { event: undefined, answer: { askedAt: nextTurn() }, 'late answer': { askedAt: early } }[kind];
  dispatch(updateActiveSessionCache(inState(fresh), true, asked));
  expect(shown()).toEqual([`${id} ${holds}`]);
});

test('a session whose summary has opened comes back only if it is read to run again', async () => {
  id += 1;
  const { dispatch } = app.store;
  await read([inState('finished')]);
  dispatch(removeSessionFromActiveSessionCache(id));
  dispatch(updateActiveSessionCache(inState('stopping')));
  dispatch(updateActiveSessionCache(inState('finished')));
  await read([inState('finished')]);
  expect(shown()).toEqual([]);
  await read([inState('active')]);
  expect(shown()).toEqual([`${id} active`]);
});

test('a late list keeps what was heard after its request, and drops what it no longer names', async () => {
  const { dispatch } = app.store;
  await read([101, 102, 104, 105, 107].map((each) => inState('active', each)));
  await read([inState('active', 101), inState('stopping', 102), inState('active', 107)], () => {
    dispatch(updateActiveSessionCache(inState('finished', 101)));
    dispatch(updateActiveSessionCache(inState('finished', 102)));
    dispatch(removeSessionFromActiveSessionCache(102));
    dispatch(updateActiveSessionCache(inState('starting', 103)));
    dispatch(updateActiveSessionCache(inState('finished', 105)));
    dispatch(updateActiveSessionCache(inState('finished', 106), false));
    dispatch(updateActiveSessionCache(inState('stopping', 107)));
    dispatch(updateActiveSessionCache(inState('active', 107)));
  });
  expect(shown()).toEqual(['101 finished', '107 active', '103 starting', '105 finished']);
});

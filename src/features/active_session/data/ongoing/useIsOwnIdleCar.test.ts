import type { ChargingSession, EvseDetails } from '@/backend_client';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook, until } from '../../../../../test/runHook';
import { SessionEndpoints } from '../SessionEndpoints';
import { noteSessions } from '../sessionSlice';
import { useIsOwnIdleCar } from './useIsOwnIdleCar';

const readHistory = SessionEndpoints.endpoints.getProfileSessionHistory.select({});

const HERE = 'DE*CHD*E1';
const ELSEWHERE = 'DE*CHD*E2';
const history = (...sessions: { evseId: string; energy: number; stoppedAt?: string }[]) => ({
  status: 200,
  body: { data: sessions.map((session, id) => ({ session: { id, ...session } })), lastPage: 1 },
});
const charge = (evseId: string) => ({ evseId, energy: 9000 });
const failedStart = (evseId: string) => ({ evseId, energy: 0 });

const charger = { identifier: HERE, status: 'finishing', startedAt: '2026-05-04T10:00:00Z' } as EvseDetails;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
  app.store.dispatch(setIsAuthenticated(true));
});
afterAll(() => app.close());

test.each([
  ['can’t be read', true, { status: 500 }],
  ['has a charge here, and a start that failed elsewhere since', true, history(failedStart(ELSEWHERE), charge(HERE))],
  ['has a charge here, and one elsewhere since', false, history(charge(ELSEWHERE), charge(HERE))],
  ['has this car’s charge', true, history({ ...charge(HERE), stoppedAt: '2026-05-04T11:00:00Z' })],
  ['has a charge here from before', false, history({ ...charge(HERE), stoppedAt: '2026-05-04T09:00:00Z' })],
])('where the history %s, the car plugged in here may be the user’s own: %s', async (_, isOwn, answer) => {
  await app.control.intervene({ verb: 'GET', path: '/app/profile/session_history', ...answer });
  const hook = await runHook(app, () => useIsOwnIdleCar(charger));
  await until(() => !readHistory(app.store.getState()).isLoading);
  expect(hook.current).toBe(isOwn);
  hook.unmount();
  app.store.dispatch(SessionEndpoints.util.resetApiState());
});

test.each([
  ['2026-05-04T11:00:00Z', true],
  ['2026-05-04T09:00:00Z', false],
])('after a charge here in this run of the app that has ended at %s: %s', async (stoppedAt, isOwn) => {
  await app.control.intervene({ verb: 'GET', path: '/app/profile/session_history', ...history() });
  const session = { id: stoppedAt, evseId: HERE, status: 'active' } as ChargingSession;
  app.store.dispatch(noteSessions([session]));
  app.store.dispatch(noteSessions([{ ...session, status: 'finished', stoppedAt }]));
  const hook = await runHook(app, () => useIsOwnIdleCar(charger));
  await until(() => !readHistory(app.store.getState()).isLoading);
  expect(hook.current).toBe(isOwn);
  hook.unmount();
  app.store.dispatch(SessionEndpoints.util.resetApiState());
});

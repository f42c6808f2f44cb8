import { SessionStatusEnum } from '@/backend_client';
import { PersonalChargingReads } from '@/features/home_charging/data/PersonalChargingReads';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { SessionEndpoints } from '../SessionEndpoints';
import { noteSessions } from '../sessionSlice';
import { checkForCompletedSession } from './checkForCompletedSession';

jest.mock('@/app/cache/pause', () => ({ pause: () => Promise.resolve() }));

const { getOngoingSessions } = SessionEndpoints.endpoints;
const { getPersonalChargePoints } = PersonalChargingReads.endpoints;

const PUBLIC = 30_001;
const AT_HOME = '30002';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
  await app.control.changeSession(String(PUBLIC), { summarySeen: false });
  await app.store.dispatch(getOngoingSessions.initiate());
  await app.store.dispatch(getPersonalChargePoints.initiate());
});
afterAll(() => app.close());

test.each([
  { sessionId: PUBLIC, failures: 2, isRead: true, listed: 1 },
  { sessionId: AT_HOME, failures: 0, isRead: true, listed: 1 },
  { sessionId: PUBLIC, failures: 3, isRead: false, listed: 1 },
])('$sessionId after $failures failures', async ({ sessionId, failures, isRead, listed }) => {
  const path = `/app/session/${sessionId}`;
  if (failures) await app.control.intervene({ verb: 'GET', path, status: 503, times: failures });

  expect(await app.store.dispatch(checkForCompletedSession(sessionId))).toBe(isRead);
  expect(getOngoingSessions.select()(app.store.getState()).data).toHaveLength(listed);
});

test('an end is told also if a list that was read meanwhile no longer names the session', async () => {
  const held = await app.control.hold({ verb: 'GET', path: `/app/session/${PUBLIC}` });
  const check = app.store.dispatch(checkForCompletedSession(PUBLIC));
  await held.reached();
  const { data } = await app.store.dispatch(getOngoingSessions.initiate(undefined, { forceRefetch: true }));
  await held.letGo();
  await check;
  expect([data, getOngoingSessions.select()(app.store.getState()).data]).toMatchObject([[], [{ sessions: [{}] }]]);
});

test('but not once another session has begun', async () => {
  await app.store.dispatch(getOngoingSessions.initiate(undefined, { forceRefetch: true }));
  const held = await app.control.hold({ verb: 'GET', path: `/app/session/${PUBLIC}` });
  const check = app.store.dispatch(checkForCompletedSession(PUBLIC));
  await held.reached();
  app.store.dispatch(noteSessions([{ id: '7', evseId: '400101', status: SessionStatusEnum.Active }]));
  await held.letGo();
  await check;
  expect(getOngoingSessions.select()(app.store.getState()).data).toEqual([]);
});

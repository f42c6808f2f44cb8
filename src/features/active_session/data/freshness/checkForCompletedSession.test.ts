import { PersonalChargingReads } from '@/features/home_charging/data/PersonalChargingReads';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { SessionEndpoints } from '../SessionEndpoints';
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

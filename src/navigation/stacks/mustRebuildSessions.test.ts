import { HasRunningSessionStatus } from '@/features/active_session/data/ongoing/getHasRunningSessionStatus';

import { mustRebuildSessions } from './mustRebuildSessions';

const { None, Single, Multiple } = HasRunningSessionStatus;

test.each([
  [Single, Multiple, 'ActiveSession', true],
  [None, Multiple, undefined, true],
  [Multiple, Single, 'OngoingSessions', true],
  [None, Single, 'PublicChargingDrawer', true],
  [None, Single, 'ActiveSession', false],
  [Multiple, None, 'OngoingSessions', false],
  [Single, None, 'ActiveSession', false],
  [Multiple, Multiple, 'OngoingSessions', false],
])('from %s to %s sessions with %s open: %s', (before, now, open, isDue) => {
  expect(mustRebuildSessions(before, now, open)).toBe(isDue);
});

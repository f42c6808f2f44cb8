import { HasRunningSessionStatus } from '@/features/active_session/data/ongoing/getHasRunningSessionStatus';

const { Single, Multiple } = HasRunningSessionStatus;

/**
 * One session shows at once, several as a list: a change between the two needs the tab to begin anew. It doesn't while
 * the user is already with the one session.
 */
export const mustRebuildSessions = (
  before: HasRunningSessionStatus,
  now: HasRunningSessionStatus,
  firstScreenOfOpenTab: string | undefined,
): boolean => {
  if (before === now) return false;
  return now === Multiple || (now === Single && firstScreenOfOpenTab !== 'ActiveSession');
};

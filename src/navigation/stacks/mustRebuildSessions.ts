import { HasRunningSessionStatus } from '@/features/active_session/data/ongoing/getHasRunningSessionStatus';

const { Single, Multiple } = HasRunningSessionStatus;

/**
 * A single session is shown at once, several as a list. When their number changes between the two, the tab has to begin
 * anew, unless the user already looks at the one session that is left.
 */
export const mustRebuildSessions = (
  before: HasRunningSessionStatus,
  now: HasRunningSessionStatus,
  firstScreenOfOpenTab: string | undefined,
): boolean => {
  if (before === now) return false;
  return now === Multiple || (now === Single && firstScreenOfOpenTab !== 'ActiveSession');
};

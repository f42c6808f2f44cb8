import type { OngoingSessionGroup } from '@/backend_client';

export enum HasRunningSessionStatus {
  Single,
  Multiple,
  None,
}

export const getHasRunningSessionStatus = (
  groups: readonly Pick<OngoingSessionGroup, 'sessions'>[] | null | undefined,
): HasRunningSessionStatus => {
  const count = (groups ?? []).reduce((sum, { sessions }) => sum + sessions.length, 0);
  if (count === 0) return HasRunningSessionStatus.None;
  return count === 1 ? HasRunningSessionStatus.Single : HasRunningSessionStatus.Multiple;
};

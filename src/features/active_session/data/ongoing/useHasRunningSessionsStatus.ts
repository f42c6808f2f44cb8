import { useGetOngoingSessionsQuery } from '../SessionEndpoints';
import { getHasRunningSessionStatus, type HasRunningSessionStatus } from './getHasRunningSessionStatus';
import { useMayHaveSessions } from './useMayHaveSessions';

/** Whether the user charges, and if so at more than one place. */
export const useHasRunningSessionsStatus = (): HasRunningSessionStatus =>
  useGetOngoingSessionsQuery(undefined, {
    skip: !useMayHaveSessions(),
    selectFromResult: ({ currentData }) => ({ status: getHasRunningSessionStatus(currentData) }),
  }).status;

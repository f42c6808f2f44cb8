import { useGetOngoingSessionsQuery } from '../SessionEndpoints';
import { getHasRunningSessionStatus, type HasRunningSessionStatus } from './getHasRunningSessionStatus';
import { useMayHaveSessions } from './useMayHaveSessions';

/** Does the user charge, and at more than one place? */
export const useHasRunningSessionsStatus = (): HasRunningSessionStatus =>
  useGetOngoingSessionsQuery(undefined, {
    skip: !useMayHaveSessions(),
    selectFromResult: ({ currentData }) => ({ status: getHasRunningSessionStatus(currentData) }),
  }).status;

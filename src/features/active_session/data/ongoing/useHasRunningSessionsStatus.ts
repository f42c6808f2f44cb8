import { getHasRunningSessionStatus, type HasRunningSessionStatus } from '@/app/state/getHasRunningSessionStatus';

import { useGetOngoingSessionsQuery } from '../SessionEndpoints';
import { useMayHaveSessions } from './useMayHaveSessions';

/** Does the user charge, and at more than one place? */
export const useHasRunningSessionsStatus = (): HasRunningSessionStatus =>
  useGetOngoingSessionsQuery(undefined, {
    skip: !useMayHaveSessions(),
    selectFromResult: ({ currentData }) => ({ status: getHasRunningSessionStatus(currentData) }),
  }).status;

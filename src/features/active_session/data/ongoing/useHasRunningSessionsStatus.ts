import { getHasRunningSessionStatus, type HasRunningSessionStatus } from '@/app/state/getHasRunningSessionStatus';
import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data';

import { useGetOngoingSessionsQuery } from '../SessionEndpoints';

/** Does the user charge, and at more than one place? */
export const useHasRunningSessionsStatus = (): HasRunningSessionStatus => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isGuest = useAppSelector(selectIsAdHoc);
  const { status } = useGetOngoingSessionsQuery(undefined, {
    skip: !isSignedIn && !isGuest,
    selectFromResult: ({ currentData }) => ({ status: getHasRunningSessionStatus(currentData) }),
  });
  return status;
};

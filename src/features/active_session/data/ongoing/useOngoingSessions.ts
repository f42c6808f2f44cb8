import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data';

import { useGetOngoingSessionsQuery } from '../SessionEndpoints';

/** The running sessions of who is signed in or charges as a guest. */
export const useOngoingSessions = () => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isGuest = useAppSelector(selectIsAdHoc);
  return useGetOngoingSessionsQuery(undefined, { skip: !isSignedIn && !isGuest });
};

import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

/** Who is signed in or charges as a guest may have sessions; for anybody else there is nothing to read. */
export const useMayHaveSessions = (): boolean => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isGuest = useAppSelector(selectIsAdHoc);
  return isSignedIn || isGuest;
};

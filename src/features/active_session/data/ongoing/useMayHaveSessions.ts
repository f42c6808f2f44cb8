import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

/** Whether the user is signed in or a charging guest; nobody else has sessions to read. */
export const useMayHaveSessions = (): boolean => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isGuest = useAppSelector(selectIsAdHoc);
  return isSignedIn || isGuest;
};

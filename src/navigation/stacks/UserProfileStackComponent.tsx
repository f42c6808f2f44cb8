import { useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { AppStack } from '../stack_builder/AppStack';
import { SectionHeader } from '../stack_builder/SectionHeader';
import type { StackRoutes } from '../stack_builder/StackRoutes';

const routes: StackRoutes = {
  UserProfile: {},
  UserDetails: {},
  UserInvoice: {},
  ChangePassword: {},
  PendingLoginLink: { header: false },
};

/** A guest comes here only by a login link, and has no profile to go back to. */
export const UserProfileStackComponent = () => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  return (
    <AppStack routes={routes} header={SectionHeader} initialRoute={isSignedIn ? 'UserProfile' : 'PendingLoginLink'} />
  );
};

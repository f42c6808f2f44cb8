import { AppStack } from '../stack/AppStack';
import { SectionHeader } from '../stack/SectionHeader';
import type { StackRoutes } from '../stack/StackRoutes';

const routes: StackRoutes = {
  UserProfile: {},
  UserDetails: {},
  UserInvoice: {},
  ChangePassword: {},
  PendingLoginLink: { header: false },
};

export const UserProfileStackComponent = () => <AppStack routes={routes} header={SectionHeader} />;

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

export const UserProfileStackComponent = () => <AppStack routes={routes} header={SectionHeader} />;

import { useInitializePushNotifications } from '@/app/push_notifications/useInitializePushNotifications';

import { AppStack } from '../stack_builder/AppStack';
import { HeaderWithBackButton } from '../stack_builder/HeaderWithBackButton';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { AuthenticationNavigationComponentStack } from './AuthenticationNavigationComponentStack';

const routes: StackRoutes = { AuthDrawer: { navigator: AuthenticationNavigationComponentStack, header: false } };

/** Everything that a signed-out user sees. */
export const AuthenticationNavigationComponent = () => {
  useInitializePushNotifications();
  return <AppStack routes={routes} header={HeaderWithBackButton} />;
};

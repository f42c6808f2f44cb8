import { useEffect } from 'react';

import { registerListeners } from '@/app/push_notifications/listeners';
import { useInitializePushNotifications } from '@/app/push_notifications/useInitializePushNotifications';
import { useTellFailedPurchase } from '@/features/payments/components/top_up/useTellFailedPurchase';
import { useWebAppAfterSignIn } from '@/shared/web_pages/useWebAppAfterSignIn';

import { AppStack } from '../stack_builder/AppStack';
import { HeaderWithBackButton } from '../stack_builder/HeaderWithBackButton';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { HomeDrawerNavigationComponent } from './HomeDrawerNavigationComponent';
import { useFetchRequiredInitialData } from './useFetchRequiredInitialData';
import { useLeadGuestToBill } from './useLeadGuestToBill';
import { useStripeURLHandler } from './useStripeURLHandler';

const routes: StackRoutes = {
  HomeDrawer: { navigator: HomeDrawerNavigationComponent, header: false },
  // Stands above all else, so that it closes no screen of the user's.
  EmbeddedWebApp: {},
};

/** Everything that a signed-in user or a guest sees. */
export const MainNavigationComponent = () => {
  useFetchRequiredInitialData();
  useStripeURLHandler();
  useWebAppAfterSignIn();
  useInitializePushNotifications();
  useLeadGuestToBill();
  useTellFailedPurchase();
  useEffect(registerListeners, []);
  return <AppStack routes={routes} header={HeaderWithBackButton} />;
};

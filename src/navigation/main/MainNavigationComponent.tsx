import { useWebAppAfterSignIn } from '@/shared/web_pages/useWebAppAfterSignIn';

import { AppStack } from '../stack/AppStack';
import { BackHeader } from '../stack/BackHeader';
import type { StackRoutes } from '../stack/StackRoutes';
import { HomeDrawerNavigationComponent } from './HomeDrawerNavigationComponent';

const routes: StackRoutes = { HomeDrawer: { navigator: HomeDrawerNavigationComponent, header: false } };

/** Everything that a signed-in user or a guest sees. */
export const MainNavigationComponent = () => {
  useWebAppAfterSignIn();
  return <AppStack routes={routes} header={BackHeader} />;
};

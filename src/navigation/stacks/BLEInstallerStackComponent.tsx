import { AppStack } from '../stack_builder/AppStack';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { TabHeader } from '../stack_builder/TabHeader';
import { BLEInstallerConfigurationsStackComponent } from './BLEInstallerConfigurationsStackComponent';

const routes: StackRoutes = {
  BLEInstaller: { header: false },
  BLEInstallerVerifyPin: {},
  BLEInstallerConfigurationsStack: {
    navigator: BLEInstallerConfigurationsStackComponent,
    header: false,
    gestureEnabled: false,
  },
};

/** The tab of users who install chargers. */
export const BLEInstallerStackComponent = () => <AppStack routes={routes} header={TabHeader} />;

import { AppStack } from '../stack/AppStack';
import type { StackRoutes } from '../stack/StackRoutes';
import { TabHeader } from '../stack/TabHeader';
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

/** The tab of who installs chargers. */
export const BLEInstallerStackComponent = () => <AppStack routes={routes} header={TabHeader} />;

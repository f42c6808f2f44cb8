import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import { AppStack } from '../stack_builder/AppStack';
import { isFirstScreen } from '../stack_builder/isFirstScreen';
import type { StackHeaderProps, StackRoutes } from '../stack_builder/StackRoutes';

/** From the list of settings back to the list of chargers, past the PIN that opened them. */
const InstallerHeader = ({ closes, navigation, ...header }: StackHeaderProps) => {
  const back = () =>
    isFirstScreen({ navigation, ...header })
      ? navigation.navigate('BLEInstaller', undefined, { pop: true })
      : navigation.goBack();
  return <HeaderTitleBack {...header} icon={closes ? 'x' : undefined} onBackPress={back} />;
};

const routes: StackRoutes = {
  BLEInstallerConfigurations: {},
  PersonalChargingConfigurationWifi: { gestureEnabled: false },
  PersonalChargingConfigurationAuthentication: {},
  BLEInstallerConfigurationPowerManagement: {},
  PersonalChargingConfigurationLED: {},
};

export const BLEInstallerConfigurationsStackComponent = () => <AppStack routes={routes} header={InstallerHeader} />;

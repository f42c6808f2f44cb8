import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useBackButton } from '@/design_system/components/keyboard/useBackButton';
import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import { AppStack } from '../stack_builder/AppStack';
import { isFirstScreen } from '../stack_builder/isFirstScreen';
import type { StackHeaderProps, StackRoutes } from '../stack_builder/StackRoutes';

/** Leads to the list of chargers, past the PIN that opened this one. */
const leave = ({ navigate }: Pick<ReturnType<typeof useAppNavigation>, 'navigate'>) =>
  navigate('BLEInstaller', undefined, { pop: true });

const InstallerHeader = ({ closes, navigation, ...header }: StackHeaderProps) => {
  const back = () => (isFirstScreen({ navigation, ...header }) ? leave(navigation) : navigation.goBack());
  return <HeaderTitleBack {...header} icon={closes ? 'x' : undefined} onBackPress={back} />;
};

const routes: StackRoutes = {
  BLEInstallerConfigurations: {},
  PersonalChargingConfigurationWifi: { gestureEnabled: false },
  PersonalChargingConfigurationAuthentication: {},
  BLEInstallerConfigurationPowerManagement: {},
  PersonalChargingConfigurationLED: {},
};

export const BLEInstallerConfigurationsStackComponent = () => {
  const navigation = useAppNavigation();
  // Android's back button does the same, also from one of the settings.
  useBackButton(() => leave(navigation));
  return <AppStack routes={routes} header={InstallerHeader} />;
};

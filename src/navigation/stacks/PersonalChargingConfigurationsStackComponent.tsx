import { AppStack } from '../stack/AppStack';
import { BackHeader } from '../stack/BackHeader';
import type { StackRoutes } from '../stack/StackRoutes';

const routes: StackRoutes = {
  PersonalChargingConfigurations: {},
  PersonalChargingConfigurationName: {},
  PersonalChargingConfigurationLocation: {},
  PersonalChargingSMARTConfiguration: {},
  PersonalChargingConfigurationPowerManagement: {},
  PersonalChargingConfigurationAuthentication: {},
  PersonalChargingConfigurationLED: {},
  PersonalChargingConfigurationPin: {},
  PersonalChargingConfigurationConnectorLock: {},
  PersonalChargingConfigurationPhoto: {},
  PersonalChargingConfigurationWifi: {},
};

/** The settings of one charger at home. */
export const PersonalChargingConfigurationsStackComponent = () => <AppStack routes={routes} header={BackHeader} />;

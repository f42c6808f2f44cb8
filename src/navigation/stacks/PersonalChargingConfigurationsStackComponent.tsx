import { AppStack } from '../stack_builder/AppStack';
import { HeaderWithBackButton } from '../stack_builder/HeaderWithBackButton';
import type { StackRoutes } from '../stack_builder/StackRoutes';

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
export const PersonalChargingConfigurationsStackComponent = () => (
  <AppStack routes={routes} header={HeaderWithBackButton} />
);

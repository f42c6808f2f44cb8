import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingConfigurationPowerManagementContainer } from '../components/settings/PersonalChargingConfigurationPowerManagementContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingConfigurationPowerManagement: ComponentProps<
      typeof PersonalChargingConfigurationPowerManagementContainer
    >;
  }
}

export const PersonalChargingConfigurationPowerManagementScreen = ({
  route,
}: ScreenProps<'PersonalChargingConfigurationPowerManagement'>) => (
  <PersonalChargingConfigurationPowerManagementContainer {...route.params} />
);

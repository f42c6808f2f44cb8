import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingConfigurationWifiContainer } from '../components/wifi/PersonalChargingConfigurationWifiContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingConfigurationWifi: ComponentProps<typeof PersonalChargingConfigurationWifiContainer>;
  }
}

export const PersonalChargingConfigurationWifiScreen = ({
  route,
}: ScreenProps<'PersonalChargingConfigurationWifi'>) => (
  <PersonalChargingConfigurationWifiContainer {...route.params} />
);

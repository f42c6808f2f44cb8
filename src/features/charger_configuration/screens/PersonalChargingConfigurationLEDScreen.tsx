import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingConfigurationLEDContainer } from '../components/settings/PersonalChargingConfigurationLEDContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingConfigurationLED: ComponentProps<typeof PersonalChargingConfigurationLEDContainer>;
  }
}

export const PersonalChargingConfigurationLEDScreen = ({ route }: ScreenProps<'PersonalChargingConfigurationLED'>) => (
  <PersonalChargingConfigurationLEDContainer {...route.params} />
);

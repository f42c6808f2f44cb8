import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingConfigurationPinContainer } from '../components/settings/PersonalChargingConfigurationPinContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingConfigurationPin: ComponentProps<typeof PersonalChargingConfigurationPinContainer>;
  }
}

export const PersonalChargingConfigurationPinScreen = ({ route }: ScreenProps<'PersonalChargingConfigurationPin'>) => (
  <PersonalChargingConfigurationPinContainer {...route.params} />
);

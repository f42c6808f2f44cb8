import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingConfigurationsContainer } from '../components/settings/PersonalChargingConfigurationsContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingConfigurations: ComponentProps<typeof PersonalChargingConfigurationsContainer>;
  }
}

export const PersonalChargingConfigurationsScreen = ({ route }: ScreenProps<'PersonalChargingConfigurations'>) => (
  <PersonalChargingConfigurationsContainer {...route.params} />
);

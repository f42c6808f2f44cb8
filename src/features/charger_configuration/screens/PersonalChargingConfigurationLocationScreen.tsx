import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingConfigurationLocationContainer } from '../components/settings/PersonalChargingConfigurationLocationContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingConfigurationLocation: ComponentProps<typeof PersonalChargingConfigurationLocationContainer>;
  }
}

export const PersonalChargingConfigurationLocationScreen = ({
  route,
}: ScreenProps<'PersonalChargingConfigurationLocation'>) => (
  <PersonalChargingConfigurationLocationContainer {...route.params} />
);

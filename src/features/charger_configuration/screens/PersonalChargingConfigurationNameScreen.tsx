import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingConfigurationNameContainer } from '../components/settings/PersonalChargingConfigurationNameContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingConfigurationName: ComponentProps<typeof PersonalChargingConfigurationNameContainer>;
  }
}

export const PersonalChargingConfigurationNameScreen = ({
  route,
}: ScreenProps<'PersonalChargingConfigurationName'>) => (
  <PersonalChargingConfigurationNameContainer {...route.params} />
);

import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingConfigurationAuthenticationContainer } from '../components/settings/PersonalChargingConfigurationAuthenticationContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingConfigurationAuthentication: ComponentProps<
      typeof PersonalChargingConfigurationAuthenticationContainer
    >;
  }
}

export const PersonalChargingConfigurationAuthenticationScreen = ({
  route,
}: ScreenProps<'PersonalChargingConfigurationAuthentication'>) => (
  <PersonalChargingConfigurationAuthenticationContainer {...route.params} />
);

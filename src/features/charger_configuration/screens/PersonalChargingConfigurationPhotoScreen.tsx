import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingConfigurationPhotoContainer } from '../components/settings/PersonalChargingConfigurationPhotoContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingConfigurationPhoto: ComponentProps<typeof PersonalChargingConfigurationPhotoContainer>;
  }
}

export const PersonalChargingConfigurationPhotoScreen = ({
  route,
}: ScreenProps<'PersonalChargingConfigurationPhoto'>) => (
  <PersonalChargingConfigurationPhotoContainer {...route.params} />
);

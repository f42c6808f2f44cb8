import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingSharedAccessContainer } from '../components/sharing/PersonalChargingSharedAccessContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingSharedAccess: ComponentProps<typeof PersonalChargingSharedAccessContainer>;
  }
}

export const PersonalChargingSharedAccessScreen = ({ route }: ScreenProps<'PersonalChargingSharedAccess'>) => (
  <PersonalChargingSharedAccessContainer {...route.params} />
);

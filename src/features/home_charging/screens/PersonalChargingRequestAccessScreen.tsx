import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingRequestAccessContainer } from '../components/sharing/PersonalChargingRequestAccessContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingRequestAccess: ComponentProps<typeof PersonalChargingRequestAccessContainer>;
  }
}

export const PersonalChargingRequestAccessScreen = ({ route }: ScreenProps<'PersonalChargingRequestAccess'>) => (
  <PersonalChargingRequestAccessContainer {...route.params} />
);

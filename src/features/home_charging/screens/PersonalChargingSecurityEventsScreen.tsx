import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingSecurityEventsContainer } from '../components/security/PersonalChargingSecurityEventsContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingSecurityEvents: ComponentProps<typeof PersonalChargingSecurityEventsContainer>;
  }
}

export const PersonalChargingSecurityEventsScreen = ({ route }: ScreenProps<'PersonalChargingSecurityEvents'>) => (
  <PersonalChargingSecurityEventsContainer {...route.params} />
);

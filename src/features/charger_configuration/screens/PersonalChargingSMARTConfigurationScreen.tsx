import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingSMARTConfigurationContainer } from '../components/smart_charging/PersonalChargingSMARTConfigurationContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingSMARTConfiguration: ComponentProps<typeof PersonalChargingSMARTConfigurationContainer>;
  }
}

export const PersonalChargingSMARTConfigurationScreen = ({
  route,
}: ScreenProps<'PersonalChargingSMARTConfiguration'>) => (
  <PersonalChargingSMARTConfigurationContainer {...route.params} />
);

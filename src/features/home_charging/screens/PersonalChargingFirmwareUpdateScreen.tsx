import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingFirmwareUpdateContainer } from '../components/firmware/PersonalChargingFirmwareUpdateContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingFirmwareUpdate: ComponentProps<typeof PersonalChargingFirmwareUpdateContainer>;
  }
}

export const PersonalChargingFirmwareUpdateScreen = ({ route }: ScreenProps<'PersonalChargingFirmwareUpdate'>) => (
  <PersonalChargingFirmwareUpdateContainer {...route.params} />
);

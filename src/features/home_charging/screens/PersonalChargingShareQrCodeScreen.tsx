import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingShareQrCodeContainer } from '../components/sharing/PersonalChargingShareQrCodeContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingShareQrCode: ComponentProps<typeof PersonalChargingShareQrCodeContainer>;
  }
}

export const PersonalChargingShareQrCodeScreen = ({ route }: ScreenProps<'PersonalChargingShareQrCode'>) => (
  <PersonalChargingShareQrCodeContainer {...route.params} />
);

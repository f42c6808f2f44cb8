import type { ScreenProps } from '@/app/routes/RouteParameters';

import { type ScanParameters, ScanQRContainer } from '../components/scan/ScanQRContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    ScanQR: ScanParameters;
  }
}

export const ScanQRScreen = ({ route }: ScreenProps<'ScanQR'>) => <ScanQRContainer parameters={route.params} />;

import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { BLEInstallerVerifyPinContainer } from '../components/installer/BLEInstallerVerifyPinContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    BLEInstallerVerifyPin: ComponentProps<typeof BLEInstallerVerifyPinContainer>;
  }
}

export const BLEInstallerVerifyPinScreen = ({ route }: ScreenProps<'BLEInstallerVerifyPin'>) => (
  <BLEInstallerVerifyPinContainer {...route.params} />
);

import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { VerifyPinContainer } from '../components/claim/VerifyPinContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    VerifyPin: ComponentProps<typeof VerifyPinContainer>;
  }
}

export const VerifyPinScreen = ({ route }: ScreenProps<'VerifyPin'>) => <VerifyPinContainer {...route.params} />;

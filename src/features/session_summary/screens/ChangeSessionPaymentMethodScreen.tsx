import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { ChangeSessionPaymentMethodContainer } from '../components/change_method/ChangeSessionPaymentMethodContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    ChangeSessionPaymentMethod: ComponentProps<typeof ChangeSessionPaymentMethodContainer>;
  }
}

export const ChangeSessionPaymentMethodScreen = ({ route }: ScreenProps<'ChangeSessionPaymentMethod'>) => (
  <ChangeSessionPaymentMethodContainer {...route.params} />
);

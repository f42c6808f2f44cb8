import type { ComponentProps } from 'react';

import type { Presentation, ScreenProps } from '@/app/routes/RouteParameters';

import { SelectSessionPaymentMethodContainer } from '../components/session_method/SelectSessionPaymentMethodContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PaymentSessionMethods: ComponentProps<typeof SelectSessionPaymentMethodContainer> & {
      presentationMode?: Presentation;
    };
  }
}

export const PaymentSessionMethodsScreen = ({ route }: ScreenProps<'PaymentSessionMethods'>) => (
  <SelectSessionPaymentMethodContainer {...route.params} />
);

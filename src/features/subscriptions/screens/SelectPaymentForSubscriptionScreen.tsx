import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { SelectPaymentForSubscriptionContainer } from '../components/plans/SelectPaymentForSubscriptionContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    SelectPaymentForSubscription: ComponentProps<typeof SelectPaymentForSubscriptionContainer>;
  }
}

export const SelectPaymentForSubscriptionScreen = ({ route }: ScreenProps<'SelectPaymentForSubscription'>) => (
  <SelectPaymentForSubscriptionContainer {...route.params} />
);

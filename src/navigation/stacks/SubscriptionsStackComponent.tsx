import { useGetSubscriptionSettingsQuery } from '@/features/subscriptions/data/SubscriptionsEndpoints';

import { AppStack } from '../stack_builder/AppStack';
import { SectionHeader } from '../stack_builder/SectionHeader';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { addingPaymentMethod, confirmingPayment } from './payingRoutes';

const closingSheet = { presentation: 'modal', closes: true } as const;

const routes: StackRoutes = {
  Subscriptions: {},
  CurrentSubscription: {},
  SelectPaymentForSubscription: closingSheet,
  ChargingFees: closingSheet,
  ...addingPaymentMethod,
  AddCardPaymentMethod: closingSheet,
  ...confirmingPayment,
  SubscriptionsBillingHistory: closingSheet,
  TermsOfService: { title: 'accept-terms-of-use:title', presentation: 'modal' },
  EmbeddedWebApp: { header: false },
  ProfileVerify: closingSheet,
};

export const SubscriptionsStackComponent = () => {
  const { data } = useGetSubscriptionSettingsQuery();
  return (
    <AppStack
      routes={routes}
      header={SectionHeader}
      initialRoute={data?.userSubscription ? 'CurrentSubscription' : 'Subscriptions'}
    />
  );
};

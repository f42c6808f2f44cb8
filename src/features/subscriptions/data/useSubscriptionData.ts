import { useMemo } from 'react';

import { useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { usePaymentSettings } from '@/features/operator_settings/data/usePaymentSettings';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { getFilteredSubscriptionPlans } from './billingMode';
import { useGetSubscriptionPlansQuery, useGetSubscriptionSettingsQuery } from './SubscriptionsEndpoints';

/** The user's subscription, the plans on offer, and who bills them. */
export const useSubscriptionData = () => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const subscriptionsEnabled = Boolean(useSettings().features?.subscriptions?.isEnabled);
  const plans = useGetSubscriptionPlansQuery(undefined, { skip: !subscriptionsEnabled || !isSignedIn });
  // Read even where the operator no longer sells plans: the user's own runs on, and is billed.
  const settings = useGetSubscriptionSettingsQuery(undefined, { skip: !isSignedIn });
  const hasPaymentProcessor = Boolean(usePaymentSettings()?.paymentProcessor?.type);

  const { isPostPaidExternalBillingEnabled, isPostPaidAllowUserToSelectPaymentMethodEnabled } =
    settings.currentData ?? {};
  return {
    subscriptionsEnabled,
    subscriptionPlans: useMemo(
      () => getFilteredSubscriptionPlans({ plans: plans.currentData, hasPaymentProcessor }),
      [plans.currentData, hasPaymentProcessor],
    ),
    // Known plans stay on screen while they are read again, and when that fails.
    isFetchingSubscriptionPlans: plans.isFetching && !plans.currentData,
    isErrorSubscriptionPlans: plans.isError && !plans.currentData,
    refetchSubscriptionPlans: plans.refetch,
    userSubscription: settings.currentData?.userSubscription ?? undefined,
    isFetchingUserSubscription: settings.isFetching && !settings.currentData,
    isErrorUserSubscription: settings.isError && !settings.currentData,
    refetchSubscriptionSettings: settings.refetch,
    hasPaymentProcessor,
    globalPostPaidBillingSettings: {
      isPostPaidExternalBillingEnabled,
      isPostPaidAllowUserToSelectPaymentMethodEnabled,
    },
  };
};

import type { PostPaidBilling, SubscriptionPlan } from '@/backend_client';
import { getPlanBillingSettings } from '@/features/subscriptions/data/billingMode';

interface Situation {
  subscriptionsEnabled: boolean;
  subscriptionPlans: readonly SubscriptionPlan[] | undefined;
  globalPostPaidBillingSettings: PostPaidBilling;
  hasPaymentProcessor: boolean;
}

/** Whether there is a plan that somebody could bill. */
export const checkSubscriptionsEnabled = ({
  subscriptionsEnabled,
  subscriptionPlans = [],
  globalPostPaidBillingSettings,
  hasPaymentProcessor,
}: Situation): boolean =>
  subscriptionsEnabled &&
  subscriptionPlans.some(
    (plan) =>
      hasPaymentProcessor ||
      getPlanBillingSettings(plan, globalPostPaidBillingSettings, hasPaymentProcessor).isPostPaidExternalBillingEnabled,
  );

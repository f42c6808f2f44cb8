import type { PostPaidBilling, SubscriptionPlan, UserSubscription } from '@/backend_client';
import { getPlanBillingSettings } from '@/features/subscriptions/data/billingMode';

interface Situation {
  userSubscription?: UserSubscription;
  subscriptionsEnabled: boolean;
  subscriptionPlans: readonly SubscriptionPlan[] | undefined;
  globalPostPaidBillingSettings: PostPaidBilling;
  hasPaymentProcessor: boolean;
}

/** A plan that is over may still have to be paid. */
const isRunning = ({ status, hasFailedPayment }: UserSubscription): boolean =>
  status !== 'expired' || Boolean(hasFailedPayment);

/** Whether the user has a plan, even one that is no longer sold, or could begin a plan that somebody bills. */
export const checkSubscriptionsEnabled = ({
  userSubscription,
  subscriptionsEnabled,
  subscriptionPlans = [],
  globalPostPaidBillingSettings,
  hasPaymentProcessor,
}: Situation): boolean =>
  (userSubscription && isRunning(userSubscription)) ||
  (subscriptionsEnabled &&
    subscriptionPlans.some(
      (plan) =>
        hasPaymentProcessor ||
        getPlanBillingSettings(plan, globalPostPaidBillingSettings, hasPaymentProcessor)
          .isPostPaidExternalBillingEnabled,
    ));

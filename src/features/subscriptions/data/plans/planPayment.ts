import type { PaymentMethod, SubscriptionPlan, UserSubscription } from '@/backend_client';

import { SubscriptionBillingMode } from '../billingMode';
import type { SubscriptionPaymentMethod } from '../subscriptionsSlice';

/** With what a plan is paid: by a saved method or by the operator. With neither, the user has yet to choose or add one. */
export interface PlanPayment {
  method?: PaymentMethod;
  isExternal: boolean;
}

export interface PaymentSituation {
  billingMode: SubscriptionBillingMode;
  userSubscription?: UserSubscription;
  /** One for all plans: it counts only for those that offer it. */
  choice: SubscriptionPaymentMethod;
  paymentMethods?: readonly PaymentMethod[];
}

/** The operator bills afterwards only: whatever its settings, what is paid in advance goes through the processor. */
export const billingModeFor = ({ type }: SubscriptionPlan, mode: SubscriptionBillingMode): SubscriptionBillingMode =>
  type === 'pre-paid' && mode !== SubscriptionBillingMode.NoPaymentProcessor
    ? SubscriptionBillingMode.PaymentProcessor
    : mode;

/** What a plan's row shows, and its activation sends. */
export const planPayment = (
  plan: SubscriptionPlan,
  { billingMode, userSubscription, choice, paymentMethods = [] }: PaymentSituation,
): PlanPayment => {
  const byOperator = { isExternal: true };
  const byDefault = { isExternal: false, method: paymentMethods.find((method) => method.default) };
  if (userSubscription?.plan.id === plan.id) return userSubscription.shouldUseExternalBilling ? byOperator : byDefault;
  if (billingMode === SubscriptionBillingMode.ExternalOnly) return byOperator;
  // A free plan has no row in which to choose.
  if (billingMode !== SubscriptionBillingMode.ExternalAndProcessor || plan.price === 0) return byDefault;
  if (choice.isExternalBilling) return byOperator;
  return { isExternal: false, method: paymentMethods.find(({ id }) => id === choice.paymentMethodId) };
};

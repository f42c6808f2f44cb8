import type { PaymentMethod, SubscriptionPlan, UserSubscription } from '@/backend_client';
import { ownMethods } from '@/features/payments/data/methods/paymentMethodRules';
import { usualMethod } from '@/features/payments/data/methods/usualMethod';

import { SubscriptionBillingMode } from '../billingMode';
import type { SubscriptionPaymentMethod } from '../subscriptionsSlice';

/** With what a plan is paid. With nothing of these, the user has yet to choose or add a method. */
export interface PlanPayment {
  method?: PaymentMethod;
  /** The operator bills it outside the app. */
  isExternal: boolean;
  /** Without a payment processor no card can be charged. */
  isByBalance?: boolean;
}

export interface PaymentSituation {
  billingMode: SubscriptionBillingMode;
  hasPaymentProcessor: boolean;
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

/** A free plan has no row in which to choose. */
const offersChoice = ({ price }: SubscriptionPlan, mode: SubscriptionBillingMode): boolean =>
  mode === SubscriptionBillingMode.ExternalAndProcessor && price !== 0;

/** A choice lasts longer than the method that it names: once that is deleted, the default one pays. */
export const getPaymentMethodSubscriptions = (
  { paymentMethodId }: SubscriptionPaymentMethod,
  paymentMethods: readonly PaymentMethod[] = [],
): PaymentMethod | undefined => {
  const own = ownMethods(paymentMethods);
  return own.find(({ id }) => id === paymentMethodId) ?? usualMethod(own);
};

const isExternalBillingMethodSelected = (plan: SubscriptionPlan, { billingMode, choice }: PaymentSituation): boolean =>
  billingMode === SubscriptionBillingMode.ExternalOnly || (offersChoice(plan, billingMode) && choice.isExternalBilling);

/** What a plan's row shows, and its activation sends. */
export const planPayment = (plan: SubscriptionPlan, situation: PaymentSituation): PlanPayment => {
  const { billingMode, userSubscription, choice } = situation;
  const own = ownMethods(situation.paymentMethods);
  const byOperator = { isExternal: true };
  const byDefault: PlanPayment = situation.hasPaymentProcessor
    ? { isExternal: false, method: usualMethod(own) }
    : { isExternal: false, isByBalance: true };
  if (userSubscription?.plan.id === plan.id) {
    if (userSubscription.shouldUseExternalBilling) return byOperator;
    // What has failed with one method may be paid with any other.
    const isChosen = userSubscription.hasFailedPayment && !byDefault.isByBalance;
    return isChosen ? { isExternal: false, method: getPaymentMethodSubscriptions(choice, own) } : byDefault;
  }
  if (isExternalBillingMethodSelected(plan, situation)) return byOperator;
  if (!offersChoice(plan, billingMode)) return byDefault;
  return { isExternal: false, method: own.find(({ id }) => id === choice.paymentMethodId) };
};

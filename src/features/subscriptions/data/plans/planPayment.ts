import type { PaymentMethod, SubscriptionPlan, UserSubscription } from '@/backend_client';
import { ownMethods } from '@/features/payments/data/methods/paymentMethodRules';
import { usualMethod } from '@/features/payments/data/methods/usualMethod';

import { SubscriptionBillingMode } from '../billingMode';
import type { SubscriptionPaymentMethod } from '../subscriptionsSlice';

/** How a plan is paid. Without any of these, the user has yet to choose or add a method. */
export interface PlanPayment {
  method?: PaymentMethod;
  /** The operator bills it outside the app. */
  isExternal: boolean;
  /** The balance pays, as no card can be charged without a payment processor. */
  isByBalance?: boolean;
}

export interface PaymentSituation {
  billingMode: SubscriptionBillingMode;
  hasPaymentProcessor: boolean;
  userSubscription?: UserSubscription;
  /** The user's one choice for all plans; it counts only for plans that offer a choice. */
  choice: SubscriptionPaymentMethod;
  paymentMethods?: readonly PaymentMethod[];
}

/** The operator can't bill in advance: whatever its settings, the processor charges for pre-paid plans. */
export const billingModeFor = ({ type }: SubscriptionPlan, mode: SubscriptionBillingMode): SubscriptionBillingMode =>
  type === 'pre-paid' && mode !== SubscriptionBillingMode.NoPaymentProcessor
    ? SubscriptionBillingMode.PaymentProcessor
    : mode;

/** A free plan has no row in which to choose. */
const offersChoice = ({ price }: SubscriptionPlan, mode: SubscriptionBillingMode): boolean =>
  mode === SubscriptionBillingMode.ExternalAndProcessor && price !== 0;

/** The chosen method; after the user has deleted it, the default one. */
export const getPaymentMethodSubscriptions = (
  { paymentMethodId }: SubscriptionPaymentMethod,
  paymentMethods: readonly PaymentMethod[] = [],
): PaymentMethod | undefined => {
  const own = ownMethods(paymentMethods);
  return own.find(({ id }) => id === paymentMethodId) ?? usualMethod(own);
};

const isExternalBillingMethodSelected = (plan: SubscriptionPlan, { billingMode, choice }: PaymentSituation): boolean =>
  billingMode === SubscriptionBillingMode.ExternalOnly || (offersChoice(plan, billingMode) && choice.isExternalBilling);

/** How a plan is paid, as its row shows it and its activation sends it. */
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
  // Only the usual method is offered; another one was chosen for a debt.
  return { isExternal: false, method: byDefault.method?.id === choice.paymentMethodId ? byDefault.method : undefined };
};

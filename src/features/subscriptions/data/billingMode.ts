import { type PostPaidBilling, type SubscriptionPlan, SubscriptionTypeEnum } from '@/backend_client';

/** Who bills a plan. */
export const SubscriptionBillingMode = Object.freeze({
  /** The payment processor, with the user's default method. */
  PaymentProcessor: 'payment-processor',
  /** The operator, outside the app. */
  ExternalOnly: 'external-only',
  /** The user chooses between the two. */
  ExternalAndProcessor: 'external-and-processor',
  NoPaymentProcessor: 'no-payment-processor',
} as const);
export type SubscriptionBillingMode = (typeof SubscriptionBillingMode)[keyof typeof SubscriptionBillingMode];

export interface PlanBillingSettings extends PostPaidBilling {
  hasPaymentProcessor: boolean;
}

const getSubscriptionBillingMode = ({
  hasPaymentProcessor,
  isPostPaidExternalBillingEnabled: isExternal,
  isPostPaidAllowUserToSelectPaymentMethodEnabled: canSelectMethod,
}: PlanBillingSettings): SubscriptionBillingMode => {
  if (isExternal && !canSelectMethod) return SubscriptionBillingMode.ExternalOnly;
  if (isExternal && hasPaymentProcessor) return SubscriptionBillingMode.ExternalAndProcessor;
  if (hasPaymentProcessor) return SubscriptionBillingMode.PaymentProcessor;
  return isExternal ? SubscriptionBillingMode.ExternalOnly : SubscriptionBillingMode.NoPaymentProcessor;
};

/** The plan's own settings, where it has any, go before the operator's. */
export const getPlanBillingSettings = (
  plan: PostPaidBilling,
  global: PostPaidBilling,
  hasPaymentProcessor: boolean,
): PlanBillingSettings => ({
  hasPaymentProcessor,
  isPostPaidExternalBillingEnabled: plan.isPostPaidExternalBillingEnabled ?? global.isPostPaidExternalBillingEnabled,
  isPostPaidAllowUserToSelectPaymentMethodEnabled:
    plan.isPostPaidAllowUserToSelectPaymentMethodEnabled ?? global.isPostPaidAllowUserToSelectPaymentMethodEnabled,
});

export const getPlanBillingMode = (
  plan: PostPaidBilling | null | undefined,
  global: PostPaidBilling,
  hasPaymentProcessor: boolean,
): SubscriptionBillingMode =>
  getSubscriptionBillingMode(getPlanBillingSettings(plan ?? {}, global, hasPaymentProcessor));

/** Without a payment processor nothing can be paid in advance. */
export const getFilteredSubscriptionPlans = ({
  plans = [],
  hasPaymentProcessor,
}: {
  plans?: readonly SubscriptionPlan[];
  hasPaymentProcessor: boolean;
}): SubscriptionPlan[] => plans.filter(({ type }) => hasPaymentProcessor || type === SubscriptionTypeEnum.PostPaid);

import type { Translate } from '@/app/localisation/texts';
import type { SubscriptionPlan, UserSubscription } from '@/backend_client';
import { requiresSCA } from '@/features/payments/data/processor/transactionRules';

import { ActionType, type Activation } from './ActionType';

export interface ConfirmationContent {
  type: ActionType;
  title: string;
  message: string;
  /** The operator bills what has failed: nothing can be done about it in the app. */
  isExternalBilling?: boolean;
}

const ACTIVATION_TEXTS = {
  [ActionType.Activate]: { title: 'activate_subscription', message: 'activation' },
  [ActionType.Switch]: { title: 'switch_plan', message: 'switching' },
  [ActionType.ReNew]: { title: 'renew_subscription', message: 'renewal' },
} as const;

export const activationContent = (
  t: Translate,
  type: Activation,
  names: { subscriptionName: string; operatorName: string },
  isExternal: boolean,
): ConfirmationContent => {
  const { title, message } = ACTIVATION_TEXTS[type];
  return {
    type,
    title: t(`subscriptionPlans:${title}`),
    message: t(`subscriptionPlans:alerts.${message}${isExternal ? '_external_billing_operator' : ''}`, names),
  };
};

/** `dueAmount` is empty when nothing is due. */
export const cancellationContent = (
  t: Translate,
  plan: SubscriptionPlan,
  { dueAmount, date }: { dueAmount: string; date: string },
): ConfirmationContent => ({
  type: ActionType.Cancel,
  title: t('subscriptionPlans:cancel_subscription'),
  message:
    plan.type === 'post-paid' && dueAmount
      ? t('subscriptionPlans:alerts.cancellation_post_paid', { dueAmount })
      : t('subscriptionPlans:alerts.cancellation', { subscriptionName: plan.name, date }),
});

const wordingOfFailure = ({ plan, shouldUseExternalBilling, status }: UserSubscription) => {
  if (plan.type === 'pre-paid') return 'not_activated_or_reactivated';
  if (shouldUseExternalBilling) return 'external_billing';
  return status === 'suspended' ? 'suspended' : 'not_suspended';
};

/** While the bank waits for the user's answer, nothing has failed yet. */
export const failedPaymentContent = (t: Translate, subscription: UserSubscription): ConfirmationContent => ({
  type: ActionType.Failed,
  ...(requiresSCA(subscription.pendingTransaction) && !subscription.shouldUseExternalBilling
    ? { title: t('pay-for-session:sca-title'), message: t('pay-for-subscription:sca-description') }
    : {
        title: `${t('subscriptionPlans:payment_pending')} :(`,
        message: t(`subscriptionPlans:payment_failed_messages.${wordingOfFailure(subscription)}`),
      }),
  isExternalBilling: subscription.shouldUseExternalBilling,
});

import type { Translate } from '@/app/localisation/texts';
import type { UserSubscriptionStatusEnum } from '@/backend_client';
import { type PaymentMethod } from '@/backend_client';
import { isSelectedPaymentMethodSepa } from '@/features/payments/data/methods/paymentMethodRules';

import { SubscriptionBillingMode } from '../billingMode';
import type { PlanPayment } from './planPayment';

export interface SubscribeSituation {
  /** The status of the user's subscription, whichever plan it has. */
  status?: UserSubscriptionStatusEnum;
  billingMode: SubscriptionBillingMode;
  /** Without a payment processor no method is needed: the operator bills, or the balance pays. */
  hasPaymentProcessor: boolean;
  isPrePaid: boolean;
  isFree: boolean;
  defaultPaymentMethod?: PaymentMethod;
  payment: PlanPayment;
  operatorName?: string;
}

/** A debit takes days, so it can't pay in advance. */
const isDebitInAdvance = ({ hasPaymentProcessor, isPrePaid, defaultPaymentMethod }: SubscribeSituation): boolean =>
  hasPaymentProcessor && isPrePaid && isSelectedPaymentMethodSepa(defaultPaymentMethod?.bankTransferType);

export const shouldDisableSubscribeButton = (situation: SubscribeSituation): boolean => {
  const { status, billingMode, isFree, defaultPaymentMethod, payment } = situation;
  if (isFree) return false;
  if (status === 'pending' || isDebitInAdvance(situation)) return true;
  if (!situation.hasPaymentProcessor) return false;
  if (billingMode === SubscriptionBillingMode.ExternalAndProcessor) return !payment.isExternal && !payment.method;
  // The operator wants a default method even for plans that it bills itself.
  return !defaultPaymentMethod;
};

const shouldShowDefaultPaymentMethodAlert = (situation: SubscribeSituation): boolean => {
  const { billingMode, hasPaymentProcessor, isFree, payment } = situation;
  if (!hasPaymentProcessor || isFree || payment.isExternal) return false;
  if (billingMode === SubscriptionBillingMode.ExternalAndProcessor) return payment.method !== undefined;
  return billingMode === SubscriptionBillingMode.PaymentProcessor;
};

/** What stands above the button that begins a plan. */
export const getSubscriptionPaymentAlert = (
  t: Translate,
  situation: SubscribeSituation,
): { type: 'warning' | 'info'; message: string } | null => {
  const { status, billingMode, defaultPaymentMethod, operatorName } = situation;
  if (isDebitInAdvance(situation))
    return { type: 'warning', message: t('subscriptionPlans:activate_texts.sepa_default_payment_method') };
  if (status === 'pending')
    return { type: 'warning', message: t('subscriptionPlans:activate_texts.sepa_pending_transaction') };
  if (!shouldShowDefaultPaymentMethodAlert(situation)) return null;
  if (billingMode === SubscriptionBillingMode.PaymentProcessor) {
    const text = defaultPaymentMethod ? 'has_payment_method' : 'no_payment_method';
    return { type: 'info', message: t(`subscriptionPlans:activate_texts.${text}`) };
  }
  if (!operatorName) return null;
  return {
    type: 'info',
    message: t('subscriptionPlans:activate_texts.has_payment_method_with_external_option', { operatorName }),
  };
};

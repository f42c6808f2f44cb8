import { useTranslation } from '@/app/localisation/useTranslation';
import type { SubscriptionPlan } from '@/backend_client';
import { useOperator } from '@/features/operator_country/data/useOperator';
import { usePaymentMethodsWithDefault } from '@/features/payments/data/methods/usePaymentMethodsWithDefault';

import { getSubscriptionStatus } from '../../data/getSubscriptionStatus';
import { getSubscriptionPaymentAlert, shouldDisableSubscribeButton } from '../../data/plans/subscribeRules';
import { useSubscriptionData } from '../../data/useSubscriptionData';
import { usePaymentMethodSubscriptions } from '../usePaymentMethodSubscriptions';

/** Whether a plan can be begun now, and what the user should know before. */
export const useSubscriptionButtonState = (plan: SubscriptionPlan) => {
  const { t } = useTranslation();
  const { userSubscription, hasPaymentProcessor } = useSubscriptionData();
  const situation = {
    ...usePaymentMethodSubscriptions()(plan),
    hasPaymentProcessor,
    status: getSubscriptionStatus(userSubscription),
    isPrePaid: plan.type === 'pre-paid',
    isFree: plan.price === 0,
    defaultPaymentMethod: usePaymentMethodsWithDefault().defaultPaymentMethod,
    operatorName: useOperator().operatorName,
  };
  return {
    isSubscribeButtonDisabled: shouldDisableSubscribeButton(situation),
    notice: getSubscriptionPaymentAlert(t, situation),
  };
};

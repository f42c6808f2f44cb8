import { useAppSelector } from '@/app/state/hooks';
import type { SubscriptionPlan } from '@/backend_client';
import { usePaymentMethods } from '@/features/payments/data/methods/usePaymentMethods';

import { getPlanBillingMode } from '../data/billingMode';
import { billingModeFor, planPayment } from '../data/plans/planPayment';
import { selectSubscriptionPaymentMethod } from '../data/subscriptionsSlice';
import { useSubscriptionData } from '../data/useSubscriptionData';

/** Returns the function that tells who bills a plan, and how it is paid. */
export const usePaymentMethodSubscriptions = () => {
  const { userSubscription, globalPostPaidBillingSettings, hasPaymentProcessor } = useSubscriptionData();
  const { paymentMethods } = usePaymentMethods();
  const choice = useAppSelector(selectSubscriptionPaymentMethod);
  return (plan: SubscriptionPlan) => {
    const mode = getPlanBillingMode(plan, globalPostPaidBillingSettings, hasPaymentProcessor);
    const billingMode = billingModeFor(plan, mode);
    const situation = { billingMode, hasPaymentProcessor, userSubscription, choice, paymentMethods };
    return { billingMode, payment: planPayment(plan, situation) };
  };
};

import { useSettings } from '@/features/operator_settings/data/useSettings';
import { usePaymentMethods } from '@/features/payments/data/methods/usePaymentMethods';
import {
  checkIfRequirePaymentMethod,
  checkIsAbleToAddPaymentMethod,
  TypePostSignUp,
} from '@/features/profile/data/paymentMethodNeed';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';

export const useIsPaymentMethodRequired = () => {
  const { paymentMethods, paymentSettings } = usePaymentMethods();
  const { profile, profileFields, hasProfileCompleted } = useProfileStatuses();
  const isBalanceEnabled = Boolean(useSettings().features?.payments?.isBalanceEnabled);
  return {
    hasProfileCompleted,
    hasPaymentProcessor: Boolean(paymentSettings?.paymentProcessor?.type),
    shouldAddPaymentMethod:
      checkIsAbleToAddPaymentMethod(profile, profileFields, TypePostSignUp.Usage, hasProfileCompleted) &&
      checkIfRequirePaymentMethod(paymentMethods, isBalanceEnabled, paymentSettings?.strategy),
  };
};

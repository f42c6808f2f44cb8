import {
  checkIfRequirePaymentMethod,
  checkIsAbleToAddPaymentMethod,
  TypePostSignUp,
  useProfileStatuses,
  useSettings,
} from '@/features/account/data';
import { usePaymentMethods } from '@/features/payments/data';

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

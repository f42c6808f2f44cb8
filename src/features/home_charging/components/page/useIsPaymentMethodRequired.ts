import {
  checkIfRequirePaymentMethod,
  checkIsAbleToAddPaymentMethod,
  TypePostSignUp,
} from '@/features/account/data/profile/paymentMethodNeed';
import { useProfileStatuses } from '@/features/account/data/profile/useProfileStatuses';
import { useSettings } from '@/features/account/data/settings/useSettings';
import { usePaymentMethods } from '@/features/payments/data/methods/usePaymentMethods';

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

import { useAppSelector } from '@/app/state/hooks';
import { BillingSettingsStrategyEnum } from '@/backend_client';
import { selectIsAdHoc } from '@/features/auth/data/state/authenticationSlice';

import { usePaymentMethods } from './usePaymentMethods';

/** False if the operator accepts only the balance. Guests have no balance, so they may use any method. */
export const usePaymentMethodAllowed = (): boolean => {
  const isGuest = useAppSelector(selectIsAdHoc);
  const { paymentSettings: { strategy, doNotAllowPaymentMethod } = {} } = usePaymentMethods();
  return isGuest || !(strategy === BillingSettingsStrategyEnum.MinimumBalance && doNotAllowPaymentMethod);
};

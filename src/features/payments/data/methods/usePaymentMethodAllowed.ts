import { useAppSelector } from '@/app/state/hooks';
import { BillingSettingsStrategyEnum } from '@/backend_client';
import { selectIsAdHoc } from '@/features/auth/data/state/authenticationSlice';

import { usePaymentMethods } from './usePaymentMethods';

/** False where the operator lets nothing but the balance pay. Guests have none. */
export const usePaymentMethodAllowed = (): boolean => {
  const isGuest = useAppSelector(selectIsAdHoc);
  const { paymentSettings: { strategy, doNotAllowPaymentMethod } = {} } = usePaymentMethods();
  return isGuest || !(strategy === BillingSettingsStrategyEnum.MinimumBalance && doNotAllowPaymentMethod);
};

import { BillingSettingsStrategyEnum } from '@/backend_client';

import { usePaymentMethods } from './usePaymentMethods';

/** False where the operator lets nothing but the balance pay. */
export const usePaymentMethodAllowed = (): boolean => {
  const { paymentSettings } = usePaymentMethods();
  return !(
    paymentSettings?.strategy === BillingSettingsStrategyEnum.MinimumBalance && paymentSettings.doNotAllowPaymentMethod
  );
};

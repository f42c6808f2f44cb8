import { keptAnswer } from '@/app/cache/keptAnswer';
import type { PaymentSettings } from '@/backend_client';
import { useOperatorStatus } from '@/features/operator_country/data/useOperatorStatus';

import { SettingsEndpoints } from './SettingsEndpoints';

const usePaymentSettingsOf = keptAnswer(SettingsEndpoints.endpoints.getPaymentSettings);

/** How the chosen country's operator takes money. Not asked while the user has yet to choose a country. */
export const usePaymentSettings = (): PaymentSettings | undefined => {
  const { operatorCountry, isOperatorCountryNotSelected } = useOperatorStatus();
  return usePaymentSettingsOf(operatorCountry, { skip: isOperatorCountryNotSelected });
};

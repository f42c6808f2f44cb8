import type { CountryCode } from '@/backend_client';
import { shouldShowDualCurrency } from '@/shared/formatting/dualCurrency';

import { useCurrency } from './useCurrency';

export interface PriceOrigin {
  currencyId?: number | null;
  operatorCountry?: CountryCode | null;
}

export const useDualCurrencyExchangeRate = ({ currencyId, operatorCountry }: PriceOrigin) => ({
  shouldShowDualCurrencyExchangeRate: shouldShowDualCurrency(useCurrency(currencyId), operatorCountry),
});

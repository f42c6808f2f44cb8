import { useMemo } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { dualPriceFormatters } from '@/shared/formatting/dualPriceFormatters';

import { useCurrencies } from './useCurrencies';
import { usePriceFieldsFormatter } from './usePriceFieldsFormatter';

/** Writes every amount that the app shows: `formatDualCurrencyPrice({ amount, currencyId, operatorCountry })`. */
export const useDualPriceFormatter = () => {
  const { t } = useTranslation();
  const currencies = useCurrencies();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  return useMemo(() => dualPriceFormatters(formatFieldPrice, currencies, t), [formatFieldPrice, currencies, t]);
};

/*
 * Formats a price alone and together with its bonus, so 10 with a bonus of 2 gives texts for 10
 * and 12, and a missing bonus counts as 0.
 */
import type { Amount, TopUpPackage } from '@/backend_client';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';

/** What a package costs and brings, as texts for a sentence. */
export const usePackageAmounts = () => {
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  return ({ price, bonus, currencyId, operatorCountry }: Partial<TopUpPackage> & { price: Amount }) => ({
    price: formatDualCurrencyPrice({ amount: price, currencyId, operatorCountry }),
    total: formatDualCurrencyPrice({ amount: price + (bonus ?? 0), currencyId, operatorCountry }),
  });
};

import type { WritePrice } from '@/features/tariffs/components/useTariffPrice';
import type { Price } from '@/shared/formatting/dualPriceFormatters';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';

/** Writes amounts in a session's currency. */
export const useSessionPrice = (
  session: Pick<Price, 'currencyId' | 'operatorCountry'> | null | undefined,
): WritePrice => {
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  return (amount, options) =>
    formatDualCurrencyPrice({
      amount: Number(amount ?? 0),
      currencyId: session?.currencyId,
      operatorCountry: session?.operatorCountry,
      options,
    });
};

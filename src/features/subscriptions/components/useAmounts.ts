import type { CountryCode, LooseNumber } from '@/backend_client';
import type { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';

/** Writes amounts in the currency of a plan, a bill or a session. */
export const useAmounts = (origin: { currencyId: LooseNumber; operatorCountry?: CountryCode } | undefined) => {
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const writer =
    (formatType: DualPriceFormatTypeEnum) =>
    (amount: LooseNumber = 0) =>
      formatDualCurrencyPrice({
        amount: Number(amount),
        currencyId: Number(origin?.currencyId),
        operatorCountry: origin?.operatorCountry,
        options: { formatType },
      });
  return { inline: writer('inline'), stacked: writer('stacked') };
};

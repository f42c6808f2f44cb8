import type { CountryCode, LooseNumber } from '@/backend_client';
import type { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';

type Origin = { currencyId: LooseNumber; operatorCountry?: CountryCode } | undefined;

/** Returns the function that writes amounts in the currency of a plan, a bill or a session. */
export const useAmountsOf = () => {
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  return (origin: Origin) => {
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
};

export const useAmounts = (origin: Origin) => useAmountsOf()(origin);

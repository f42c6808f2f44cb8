import type { LooseNumber, Tariff } from '@/backend_client';
import type { PriceFormatOptions } from '@/shared/formatting/dualPriceFormatters';
import { getCurrency, getCurrencyByTariffCode } from '@/shared/formatting/getCurrency';
import { useCurrencies } from '@/shared/operator_formats/useCurrencies';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';

export type WritePrice = (amount: LooseNumber | null | undefined, options?: PriceFormatOptions) => string;

/** Returns the function that writes a tariff's amounts: in its currency, for its country, with or without tax. */
export const useTariffPrices = () => {
  const currencies = useCurrencies();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  return (tariff: Tariff | undefined) => {
    const currency =
      tariff &&
      (getCurrencyByTariffCode(tariff.currencyCode, currencies) ?? getCurrency(tariff.currencyId, currencies));
    const price: WritePrice = (amount, options) =>
      formatDualCurrencyPrice({
        amount: Number(amount ?? 0),
        currencyId: currency?.id,
        operatorCountry: tariff?.operatorCountry,
        options: { arePricesTaxInclusive: tariff?.arePricesTaxInclusive, ...options },
      });
    return { price, currency };
  };
};

export const useTariffPrice = (tariff: Tariff | undefined) => useTariffPrices()(tariff);

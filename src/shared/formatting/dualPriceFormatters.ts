import type { Translate } from '@/app/localisation/texts';
import type { CountryCode, Currencies, Currency } from '@/backend_client';

import { convert, getSecondaryCode, shouldShowDualCurrency } from './dualCurrency';
import type { fieldPriceFormatter, PriceField } from './fieldPriceFormatter';
import { getCurrency, getCurrencyByTariffCode } from './getCurrency';

/** How two amounts stand together. */
export const DualPriceFormatTypeEnum = Object.freeze({ Inline: 'inline', Stacked: 'stacked' } as const);
export type DualPriceFormatTypeEnum = (typeof DualPriceFormatTypeEnum)[keyof typeof DualPriceFormatTypeEnum];

export interface PriceFormatOptions {
  formatType?: DualPriceFormatTypeEnum;
  /** False marks the amount as one without tax. */
  arePricesTaxInclusive?: boolean | null;
  priceFieldFormatter?: PriceField;
  /** Stands right after each amount: "/kWh". */
  additionalText?: string;
  /** Cents in place of euros, where the currency has them. */
  inMinors?: boolean;
}

export interface Price {
  amount: number;
  /** Currency and country of the record that the amount comes from, not those of the chosen operator. */
  currencyId?: number | null;
  operatorCountry?: CountryCode | null;
  options?: PriceFormatOptions;
}

export const dualPriceFormatters = (
  formatFieldPrice: ReturnType<typeof fieldPriceFormatter>,
  currencies: Currencies | undefined,
  t: Translate,
) => {
  /** The amount; in Bulgaria also its worth in the other of the two currencies. */
  const getDualPriceOrderList = ({ amount, currencyId, operatorCountry, options = {} }: Price): string[] => {
    const { priceFieldFormatter, additionalText, inMinors } = options;
    const write = (value: number, currency: Currency | undefined) =>
      formatFieldPrice(value, currency, priceFieldFormatter, additionalText, inMinors);

    const currency = getCurrency(currencyId ?? 0, currencies);
    const first = write(amount, currency);
    const otherCode = getSecondaryCode(currency);
    const other = otherCode && getCurrencyByTariffCode(otherCode, currencies);
    if (!currencyId || !other || !shouldShowDualCurrency(currency, operatorCountry)) return [first];
    return [first, write(convert(amount, currency?.code, otherCode), other)];
  };

  const formatDualCurrencyPrice = (price: Price): string => {
    const { formatType = 'inline', arePricesTaxInclusive } = price.options ?? {};
    const suffix = arePricesTaxInclusive === false ? t('session:start.pricing.tax-indicator-suffix') : '';
    return getDualPriceOrderList(price).join(formatType === 'stacked' ? '\n' : ' / ') + suffix;
  };

  return { getDualPriceOrderList, formatDualCurrencyPrice };
};

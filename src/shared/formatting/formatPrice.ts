import { sprintf } from 'sprintf-js';

import type { Currency, PriceFieldsFormatterTypeEnum } from '@/backend_client';

import { plainZero } from './plainZero';
import { separateString } from './separateString';
import type { Separators } from './separatorsOf';

interface Options extends Separators {
  /** Stands right after the amount: "/kWh". */
  additionalText?: string;
  /** Which of the currency's patterns writes the amount. */
  patternField?: PriceFieldsFormatterTypeEnum;
  /** "35.5 ct" in place of "0.355 €", where the currency has it. */
  inMinors?: boolean;
}

/** Every amount of theirs takes the pattern of unit prices. */
const ALWAYS_UNIT_PRICE: readonly string[] = ['TWD'];

export const supportsMinors = (
  currency: Currency | undefined,
): currency is Currency & Required<Pick<Currency, 'minorUnitPrecision' | 'minorUnitSign'>> =>
  currency?.minorUnitPrecision != null && currency.minorUnitDecimal != null && Boolean(currency.minorUnitSign);

/** What a pattern makes of a second placeholder, and of one that doesn't round. */
const GARBLED = /undefined|NaN|\.\d{10}/;

/** A pattern comes from the operator: one that can't be used must not take the amount, or the screen, away. */
const fillPattern = (currency: Currency, field: PriceFieldsFormatterTypeEnum, amount: number): string => {
  try {
    const text = sprintf(currency[field], amount);
    if (/\d/.test(text) && !GARBLED.test(text)) return text;
  } catch {
    // Below.
  }
  const decimals = (currency.minorUnitDecimal ?? 2) + (field === 'unitPriceFormatter' ? 1 : 0);
  return `${amount.toFixed(decimals)} ${currency.code}`;
};

const write = (amount: number, currency: Currency, { additionalText = '', patternField, inMinors }: Options) => {
  if (inMinors && supportsMinors(currency)) {
    const minors = amount * 10 ** currency.minorUnitDecimal;
    return `${plainZero(minors.toFixed(currency.minorUnitPrecision))} ${currency.minorUnitSign}`;
  }
  const field = ALWAYS_UNIT_PRICE.includes(currency.code) ? 'unitPriceFormatter' : (patternField ?? 'formatter');
  return plainZero(fillPattern(currency, field, amount)) + additionalText;
};

/** An amount as its currency writes it; the bare number while that isn't known. */
export const formatPrice = (amount: number, currency: Currency | undefined, options: Options = {}): string => {
  if (!Number.isFinite(amount)) return '-';
  if (!currency) return String(Number(amount.toPrecision(12)));
  const { decimalSeparator = '.', thousandsSeparator = '' } = options;
  const [whole = '', ...rest] = write(amount, currency, options)
    .replaceAll('.', decimalSeparator)
    .split(decimalSeparator);
  return [separateString(whole, thousandsSeparator), ...rest].join(decimalSeparator);
};

import type { Currency, PriceFieldsFormatterTypeEnum } from '@/backend_client';

import { plainZero } from './plainZero';
import { separateNumber } from './separateNumber';
import type { Separators } from './separatorsOf';

interface Options extends Separators {
  /** Stands right after the amount: "/kWh". */
  additionalText?: string;
  /** Which of the currency's patterns writes the amount. */
  patternField?: PriceFieldsFormatterTypeEnum;
  /** "35.5 ct" in place of "0.355 €", where the currency has it. */
  inMinors?: boolean;
}

/** Currencies whose amounts all take the pattern of unit prices. */
const ALWAYS_UNIT_PRICE: readonly string[] = ['TWD'];

export const supportsMinors = (
  currency: Currency | undefined,
): currency is Currency & Required<Pick<Currency, 'minorUnitPrecision' | 'minorUnitSign'>> =>
  currency?.minorUnitPrecision != null && currency.minorUnitDecimal != null && Boolean(currency.minorUnitSign);

/** An amount in as few digits as it needs, without the rests of adding up: 0.3, not 0.30000000000000004. */
const plainNumber = (amount: number): string => String(Number(amount.toPrecision(12)));

/** A printf pattern with one number: "%.2f €". A width, as in "%01.2f", is ignored: it is of no use in a sentence. */
const PATTERN = /^((?:[^%]|%%)*)%(?:1\$)?\d*(?:\.(\d{1,2}))?([df])((?:[^%]|%%)*)$/;

/** Patterns come from the operator: one that can't be used must not take the amount, or the screen, away. */
const fillPattern = (
  currency: Currency,
  field: PriceFieldsFormatterTypeEnum,
  amount: number,
  write: (number: string) => string,
): string => {
  const [isUsable, before = '', decimals, kind, after = ''] = PATTERN.exec(currency[field]) ?? [];
  if (isUsable === undefined) {
    const needed = (currency.minorUnitDecimal ?? 2) + (field === 'unitPriceFormatter' ? 1 : 0);
    return `${write(amount.toFixed(needed))} ${currency.code}`;
  }
  const number = kind === 'd' ? Math.trunc(amount) : decimals ? amount.toFixed(Number(decimals)) : plainNumber(amount);
  return `${before}${write(String(number))}${after}`.replaceAll('%%', '%');
};

/** An amount as its currency writes it; the bare number while the currency isn't known. */
export const formatPrice = (amount: number, currency: Currency | undefined, options: Options = {}): string => {
  if (!Number.isFinite(amount)) return '-';
  if (!currency) return plainNumber(amount);
  const { additionalText = '', patternField, inMinors } = options;
  // The texts around the number keep their points: "1.234,50 kr."
  const write = (number: string) => separateNumber(plainZero(number), options);
  if (inMinors && supportsMinors(currency)) {
    const minors = amount * 10 ** currency.minorUnitDecimal;
    return `${write(minors.toFixed(currency.minorUnitPrecision))} ${currency.minorUnitSign}`;
  }
  const field = ALWAYS_UNIT_PRICE.includes(currency.code) ? 'unitPriceFormatter' : (patternField ?? 'formatter');
  return fillPattern(currency, field, amount, write) + additionalText;
};

/*
 * Decides whether a price is also shown in the other of lev and euro, and converts it. The price
 * formatter looks up the other code, asks whether both are wanted, and then converts.
 */
import type { CountryCode, Currency } from '@/backend_client';

const BGN_CURRENCY_CODE = 'BGN';
const EUR_CURRENCY_CODE = 'EUR';
/** Lev for a euro, fixed by law. */
const EXCHANGE_RATE = 1.95583;
const OPERATOR_COUNTRY_BG = 'BG';
/** Bulgarian law wants both currencies until the end of 2026. */
const ENABLE_DUAL_CURRENCY_DISPLAY = Date.now() < new Date(2027, 0, 1).getTime();

/**
 * Other currencies have no entry, and so no second price.
 */
const OTHER_CODE: Readonly<Record<string, string | undefined>> = {
  [BGN_CURRENCY_CODE]: EUR_CURRENCY_CODE,
  [EUR_CURRENCY_CODE]: BGN_CURRENCY_CODE,
};

export const getSecondaryCode = (currency: Currency | undefined): string | undefined =>
  currency && OTHER_CODE[currency.code];

export const shouldShowDualCurrency = (
  currency: Currency | undefined,
  operatorCountry: CountryCode | null | undefined,
): boolean =>
  ENABLE_DUAL_CURRENCY_DISPLAY && operatorCountry === OPERATOR_COUNTRY_BG && getSecondaryCode(currency) !== undefined;

/**
 * Halves go up, towards zero for negative amounts: 0.125 becomes 0.13, but -0.125 becomes -0.12.
 */
const toCents = (amount: number) => Math.round(amount * 100) / 100;

/**
 * 10 euros are 19.5583, so 19.56 lev. For any other pair the amount comes back as it is, not
 * rounded.
 */
export const convert = (amount: number, from: string | undefined, to: string | undefined): number => {
  if (from === BGN_CURRENCY_CODE && to === EUR_CURRENCY_CODE) return toCents(amount / EXCHANGE_RATE);
  if (from === EUR_CURRENCY_CODE && to === BGN_CURRENCY_CODE) return toCents(amount * EXCHANGE_RATE);
  return amount;
};

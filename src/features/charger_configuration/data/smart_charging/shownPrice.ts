import type { Currency } from '@/backend_client';
import { supportsMinors } from '@/shared/formatting/formatPrice';

// The backend has prices per kWh in the currency's major unit; a form shows them in the minor one, where there is one.

export const toShownPrice = (price: number, currency: Currency | undefined): number =>
  supportsMinors(currency)
    ? Number((price * 10 ** currency.minorUnitDecimal).toFixed(currency.minorUnitPrecision))
    : price;

/** NaN for what is no number. */
export const readTypedPrice = (typed: number | string | undefined): number => {
  const text = String(typed ?? '').replace(',', '.');
  return /^\s*-?(\d{1,9}(\.\d*)?|\.\d+)\s*$/.test(text) ? Number(text) : Number.NaN;
};

/** The typed price in the backend's unit. If it reads like the stored one, that keeps its hidden decimals. */
export const fromShownPrice = (typed: number | string | undefined, currency: Currency, stored?: number): number => {
  const price = readTypedPrice(typed);
  if (stored !== undefined && price === toShownPrice(stored, currency)) return stored;
  // By its exponent: a division would make 0.28800000000000003 of 28.8.
  return supportsMinors(currency) ? Number(`${price.toFixed(12)}e-${currency.minorUnitDecimal}`) : price;
};

export const shownPriceSign = (currency: Currency): string =>
  supportsMinors(currency) ? currency.minorUnitSign : currency.sign;

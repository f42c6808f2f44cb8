/*
 * Checks prices in one and two currencies, before and after the date on which the second one ends.
 * Each case loads the formatters anew under a clock of its own and runs the real conversion and
 * patterns; only the translation is replaced.
 */
import type { Currencies } from '@/backend_client';

import type { Price } from './dualPriceFormatters';

/**
 * Two decimals in one pattern and three in the other show which of them a price was written with.
 */
const currency = (id: number, code: string) => ({
  id,
  code,
  sign: code,
  formatter: `%.2f ${code}`,
  unitPriceFormatter: `%.3f ${code}`,
  minorUnitDecimal: 2,
});
const currencies: Currencies = { 1: currency(1, 'EUR'), 2: currency(2, 'BGN'), 3: currency(3, 'USD') };

/** The app decides once, when it starts, whether prices are still shown in both currencies. */
const startOn = async (now: Date, list: Currencies | undefined = currencies) => {
  // The clock has to be set before the import, because `dualCurrency` compares the date while it
  // loads. Without the reset, a later case would get the module with the earlier decision.
  jest.useFakeTimers({ now });
  jest.resetModules();
  const { fieldPriceFormatter } = await import('./fieldPriceFormatter');
  const { dualPriceFormatters } = await import('./dualPriceFormatters');
  const formatFieldPrice = fieldPriceFormatter(
    { priceForEnergy: 'unitPriceFormatter' },
    { decimal_separator: 'dot', thousands_separator: 'comma' },
  );
  return dualPriceFormatters(formatFieldPrice, list, () => ' plus tax').formatDualCurrencyPrice;
};

afterEach(() => void jest.useRealTimers());

/**
 * The last second before the limit, in local time as the limit is.
 */
const lastDay = new Date(2026, 11, 31, 23, 59, 59);
const tenEuro: Price = { amount: 10, currencyId: 1, operatorCountry: 'BG' };

// The second amount is rounded to cents before it is written: 0.355 euros are 0.694 lev, which
// become 0.69 and, with three decimals, "0.690". Only `false` adds the tax suffix, once after both
// amounts; null doesn't. Without a currency the bare number is left.
test.each<[Price, string]>([
  [tenEuro, '10.00 EUR / 19.56 BGN'],
  [{ ...tenEuro, currencyId: 2 }, '10.00 BGN / 5.11 EUR'],
  [{ ...tenEuro, amount: 1234.5 }, '1,234.50 EUR / 2,414.47 BGN'],
  [{ ...tenEuro, amount: -10 }, '-10.00 EUR / -19.56 BGN'],
  [{ ...tenEuro, options: { formatType: 'stacked', arePricesTaxInclusive: false } }, '10.00 EUR\n19.56 BGN plus tax'],
  [
    { ...tenEuro, amount: 0.355, options: { priceFieldFormatter: 'priceForEnergy', additionalText: '/kWh' } },
    '0.355 EUR/kWh / 0.690 BGN/kWh',
  ],
  [{ ...tenEuro, currencyId: 3, options: { arePricesTaxInclusive: null } }, '10.00 USD'],
  [{ ...tenEuro, operatorCountry: 'DE', options: { arePricesTaxInclusive: false } }, '10.00 EUR plus tax'],
  [{ ...tenEuro, operatorCountry: undefined }, '10.00 EUR'],
  [{ ...tenEuro, currencyId: undefined }, '10'],
])('until the end of 2026, %j', async (price, text) => {
  expect((await startOn(lastDay))(price)).toBe(text);
});

// The second case is still in time, but its list has no lev to write the other amount in.
test('one price from 2027 on, or while the other currency isn’t known', async () => {
  expect((await startOn(new Date(2027, 0, 1)))(tenEuro)).toBe('10.00 EUR');
  expect((await startOn(lastDay, { 1: currency(1, 'EUR') }))(tenEuro)).toBe('10.00 EUR');
});

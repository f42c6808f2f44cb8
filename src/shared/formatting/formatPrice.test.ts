import type { Currency } from '@/backend_client';

import { formatPrice } from './formatPrice';

const euro: Currency = {
  id: 1,
  code: 'EUR',
  sign: '€',
  formatter: '%.2f EUR',
  unitPriceFormatter: '%.3f EUR',
  minorUnitDecimal: 2,
  minorUnitPrecision: 1,
  minorUnitSign: 'ct',
};
const written = (formatter: string): Currency => ({ ...euro, formatter });
const taiwan = { ...euro, code: 'TWD', formatter: 'NT$%.0f', unitPriceFormatter: 'NT$%.2f' };
const unfinished = { ...euro, formatter: undefined } as unknown as Currency;

const comma = { decimalSeparator: ',', thousandsSeparator: '.' };
const point = { decimalSeparator: '.', thousandsSeparator: ',' };

test.each([
  [1234.5, euro, comma, '1.234,50 EUR'],
  [1234.5, euro, point, '1,234.50 EUR'],
  [1234567.891, euro, { decimalSeparator: ',', thousandsSeparator: ' ' }, '1 234 567,89 EUR'],
  [1234.5, euro, {}, '1234.50 EUR'],
  [-1234.5, euro, point, '-1,234.50 EUR'],
  [0.3 - 0.1 - 0.2, euro, comma, '0,00 EUR'],
  [-0.05, euro, comma, '-0,05 EUR'],
  [1234.5, written('%.2f kr.'), { ...comma, additionalText: ' incl. 25 %' }, '1.234,50 kr. incl. 25 %'],
  [1234.5, written('kr. %.2f'), comma, 'kr. 1.234,50'],
  [1100, written('R%.2f'), point, 'R1,100.00'],
  [100, written('R%.2f'), point, 'R100.00'],
  [0.355, euro, { ...comma, patternField: 'unitPriceFormatter', additionalText: '/kWh' }, '0,355 EUR/kWh'],
  [5, euro, { additionalText: ' incl. 19 %' }, '5.00 EUR incl. 19 %'],
  [0.355, euro, { ...comma, inMinors: true, additionalText: '/kWh' }, '35,5 ct'],
  [0.355, { ...euro, minorUnitSign: '' }, { inMinors: true }, '0.35 EUR'],
  [7, taiwan, {}, 'NT$7.00'],
  [0.5, written('%01.2f kr'), point, '0.50 kr'],
  [1234.5, written('%d kr'), point, '1,234 kr'],
  [0.1 + 0.2, written('%f EUR (100%%)'), {}, '0.3 EUR (100%)'],
  [12.5, undefined, comma, '12.5'],
  [NaN, undefined, {}, '-'],
  [NaN, euro, {}, '-'],
  [1234.5, written('100% %.2f'), comma, '1.234,50 EUR'],
  [1234.5, written('EUR'), comma, '1.234,50 EUR'],
  [12.5, unfinished, {}, '12.50 EUR'],
  [0.1 + 0.2, written('%s EUR'), {}, '0.30 EUR'],
  [0.1 + 0.2, written('%.2f %s'), {}, '0.30 EUR'],
  [0.1 + 0.2, undefined, {}, '0.3'],
  [0.355, { ...euro, unitPriceFormatter: '' }, { patternField: 'unitPriceFormatter' }, '0.355 EUR'],
] as const)('%d in %j with %j', (amount, currency, options, text) => {
  expect(formatPrice(amount, currency, options)).toBe(text);
});

import { translationInto } from '@/app/localisation/texts';
import type { LocalizationSettings } from '@/backend_client';

import { countDecimals } from './countDecimals';
import { numberFormatters } from './numberFormatters';

const german: LocalizationSettings = { decimals: 2, decimal_separator: 'comma', thousands_separator: 'dot' };
const withSettings = (settings: LocalizationSettings) => numberFormatters(settings, translationInto('en'));

test.each<[number, LocalizationSettings, string]>([
  [1_234_567, german, '1.234,57 kWh'],
  [5, german, '0,01 kWh'],
  [999.9, german, '1,00 kWh'],
  [12_345.6, { ...german, decimals: 3 }, '12,350 kWh'],
  [-1_234_567, { ...german, decimal_separator: 'dot', thousands_separator: 'apostrophe' }, "-1'234.57 kWh"],
  [1_234_567, { decimals: 1 }, '1234,6 kWh'],
  [1_234_567, {}, '1235 kWh'],
  [1_234_567, JSON.parse('{ "decimals": 1, "decimal_separator": null, "thousands_separator": "" }'), '1234,6 kWh'],
])('%d Wh with %j', (wattHours, settings, text) => {
  expect(withSettings(settings).formatEnergy(wattHours)).toBe(text);
});

test.each([
  [7400, undefined, '7,40 kW'],
  [7499.9, undefined, '7,50 kW'],
  [11_000, 0, '11 kW'],
  [-3, undefined, '0,00 kW'],
])('%d W with %p decimals', (watts, decimals, text) => {
  expect(withSettings(german).formatPower(watts, decimals)).toBe(text);
});

test('numbers without a unit', () => {
  const { formatEnergy, formatNumber } = withSettings(german);
  expect(formatEnergy(2500, { omitUnit: true })).toBe('2,50');
  expect([formatNumber(1234.5), formatNumber(20), formatNumber(20, 1)]).toEqual(['1.234,5', '20', '20,0']);
});

test.each([
  ['1.25', 2],
  ['12', 0],
  ['12.', 0],
])('%s has %d decimals', (text, count) => {
  expect(countDecimals(text)).toBe(count);
});

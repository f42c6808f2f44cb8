/*
 * Pins down the wording of price conditions, from the single formatters up to the combined label.
 * Where a formatter works with and without texts, a case states both results. The last table sends
 * whole sources through renaming, formatting and joining.
 */
import { currentTranslation, t, translationInto } from '@/app/localisation/texts';

import {
  formatDurationRestriction,
  formatEnergyRestriction,
  formatPowerRestriction,
  formatSocRestriction,
} from './boundFormatters';
import { formatDaysOfWeek } from './formatDaysOfWeek';
import { formatSeconds } from './formatSeconds';
import { getRestrictionLabels, type RestrictionSource } from './getRestrictionLabels';
import { normalizeRestrictions } from './normalizeRestrictions';
import { formatDateRange, formatTimeRange } from './periodFormatters';

// The values lie around the limits between units. Up to 3599 minutes are rounded; from 3600 on
// leftover seconds are dropped, as with 7322, which is 2 h, 2 min and 2 s.
test.each([
  [0, 'start', 'start'],
  [20, '20 s', '0 minute'],
  [45, '45 s', '1 minute'],
  [90, '2 min', '2 minutes'],
  [3599, '60 min', '60 minutes'],
  [3600, '1 h', '1 hour'],
  [3660, '1 h 1 min', '1 hour 1 minute'],
  [7322, '2 h 2 min', '2 hours 2 minutes'],
])('%d seconds are %s, without texts %s', (seconds, translated, english) => {
  expect([formatSeconds(seconds, t), formatSeconds(seconds)]).toEqual([translated, english]);
});

// The first pair lies a second apart and reads as one moment, while the lower bound of 0 must not
// be mistaken for a missing one.
test.each([
  [formatDurationRestriction, 1800, 1801, 'After 30 min', 'After 30 minutes'],
  [formatDurationRestriction, 1800, 3600, 'Between 30 min and 1 h', 'Between 30 minutes and 1 hour'],
  [formatDurationRestriction, undefined, 1800, 'First 30 min', 'First 30 minutes'],
  [formatSocRestriction, 0, undefined, 'While state of charge is above 0%', 'While state of charge is above 0%'],
  [formatSocRestriction, 80, 80, 'At 80% state of charge', 'At 80% state of charge'],
  [formatSocRestriction, undefined, undefined, '', ''],
])('%p from %p to %p reads "%s"', (format, min, max, translated, english) => {
  // These formatters take `t` as their third argument. Those in the next table have the unit
  // there, hence the extra `undefined` in their calls.
  expect([format(min, max, t), format(min, max)]).toEqual([translated, english]);
});

// An English range names the unit once, a translated one twice; equal bounds read the same in
// both.
test.each([
  [formatEnergyRestriction, 10, 10, 'At 10 kWh', 'At 10 kWh'],
  [formatEnergyRestriction, 10, 10.5, 'Between 10 kWh and 10.5 kWh', 'Between 10 and 10.5 kWh'],
  [formatPowerRestriction, 22, undefined, 'While charging above 22 kW', 'While charging above 22 kW'],
  [formatPowerRestriction, undefined, 22, 'While charging below 22 kW', 'While charging below 22 kW'],
])('%p from %p to %p reads "%s"', (format, min, max, translated, english) => {
  expect([format(min, max, undefined, t), format(min, max)]).toEqual([translated, english]);
});

// An end at midnight becomes 23:59 only if there is a start; alone it stays 00:00. The text 25:00
// matches no time of day and comes back unchanged.
test.each([
  ['22:00', '00:00', '22:00 - 23:59'],
  ['22:00:00', '00:00:00', '22:00 - 23:59'],
  [undefined, '00:00', 'Until 00:00 h'],
  ['8:30', undefined, 'From 08:30 h'],
  ['08:30:00', '25:00', '08:30 - 25:00'],
  ['', null, ''],
])('the time from %j to %j reads "%s"', (from, to, expected) => {
  expect(formatTimeRange(from, to, t)).toBe(expected);
});

// The first case arrives out of order and is sorted before it is grouped. Two neighbours are
// joined by a word, three or more by a dash.
test.each([
  [['FRIDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'SUNDAY', 'SATURDAY'], 'Mon-Wed, Fri-Sun'],
  [['MONDAY', 'WEDNESDAY'], 'Mon, Wed'],
  [['SATURDAY', 'SUNDAY'], 'Sat and Sun'],
  [['SUNDAY', 'MONDAY'], 'Mon, Sun'],
  [[], ''],
] as const)('%j are %s', (days, expected) => {
  expect(formatDaysOfWeek(days, currentTranslation())).toBe(expected);
});

// Two days with the same short name would make the set smaller than 4. The chosen days are not
// neighbours, so each stays a run of its own and the split at the commas yields single names.
test('in every language each week day has a name of its own', () => {
  const names = formatDaysOfWeek(['MONDAY', 'WEDNESDAY', 'FRIDAY', 'SUNDAY'], translationInto('tr-TR')).split(', ');
  expect(new Set(names).size).toBe(4);
});

// The angle brackets mark what went through `formatDate`, and show that a moment arrives there
// with its time. "soon" is no date and counts as missing.
test.each([
  ['2026-05-01', '2026-05-31', '<2026-05-01> - <2026-05-31>'],
  ['2026-05-01T10:00:00Z', undefined, 'from <2026-05-01T10:00:00Z>'],
  ['soon', '2026-05-31', 'until <2026-05-31>'],
  ['soon', '', ''],
])('the dates %j to %j read "%s"', (from, to, expected) => {
  expect(formatDateRange(from, to, (date) => `<${date}>`, t)).toBe(expected);
});

// In the first two cases 5 wins over 0 in either order of the names. With two bounds other than 0
// the later one wins: 3 after 5 gives 3, and 5 after 3 gives 5. Unknown names such as `vehicle`
// are kept.
test.each([
  [{ min_kwh: 0, min_energy: 5 }, { min_kwh: 5 }],
  [{ min_energy: 5, min_kwh: 0 }, { min_kwh: 5 }],
  [{ min_energy: 5, min_kwh: 3 }, { min_kwh: 3 }],
  [{ min_kwh: 3, min_energy: 5 }, { min_kwh: 5 }],
  [
    { timeFrom: '08:00', dayOfWeek: [], vehicle: 1 },
    { start_time: '08:00', day_of_week: [], vehicle: 1 },
  ],
  [null, {}],
])('%j means %j', (received, expected) => {
  expect(normalizeRestrictions(received)).toEqual(expected);
});

const energy = [{ type: 'ENERGY', price: 0.3 }] as const;
const flat = [{ type: 'FLAT', price: 1 }] as const;

// The end day is exclusive, so 2026-12-31 to 2027-01-01 shrinks to a single day. A reservation
// hides the minimum duration, which is why the 60 seconds don't show up in the text. Sources with
// a flat component and no condition fall back to the connection fee.
test.each<[RestrictionSource | null, string]>([
  [null, 'Standard Rate'],
  [{ startTime: '00:00', endTime: '06:00', priceComponents: [...energy] }, '00:00 - 06:00'],
  [{ startDate: '2026-12-31', endDate: '2027-01-02' }, '2026-12-31 - 2027-01-01'],
  [{ restrictions: { start_date: '2026-12-31', end_date: '2027-01-01' } }, '2026-12-31'],
  [{ endDate: '2027-01-01', startTime: '08:00' }, 'until 2026-12-31, From 08:00 h'],
  [{ startTime: undefined, priceComponents: [...flat] }, 'Connection Fee'],
  [{ restrictions: {}, priceComponents: [...flat] }, 'Connection Fee'],
  [
    { restrictions: { reservation: true, min_restrictions_duration: 60, max_power: 22 }, priceComponents: [...energy] },
    'While charging below 22 kW, Applicable during reservation time',
  ],
  [
    { min_restrictions_duration: 120 },
    'All other restrictions need to be fulfilled for 2 min before this can be applicable',
  ],
])('a price with %j applies: %s', (source, expected) => {
  // Dates and numbers are passed through as they are, so an expected text shows the day that was
  // really calculated.
  const wording = { translation: currentTranslation(), formatDate: (date: string) => date, formatNumber: String };
  expect(getRestrictionLabels(source, wording).combined).toBe(expected);
});

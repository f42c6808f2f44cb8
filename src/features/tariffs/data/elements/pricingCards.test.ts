import { translationInto } from '@/app/localisation/texts';
import type { PricingElement, PricingRestrictions } from '@/backend_client';
import { numberFormatters } from '@/shared/formatting/numberFormatters';

import { pricingCards } from './pricingCards';

const element = (price: number, restrictions?: PricingRestrictions): PricingElement => ({
  priceComponents: [{ type: 'ENERGY', price }],
  restrictions,
});
const free = (start_time: string, end_time: string, more?: PricingRestrictions) =>
  element(0, { start_time, end_time, ...more });

test.each<[string, PricingElement[], RegExp[]]>([
  [
    'a grace of time',
    [element(0, { max_duration: 1800 }), element(3)],
    [/^After the first 30 min$/, /^Standard Rate €3\/kWh$/i],
  ],
  ['a grace of both', [element(0, { max_duration: 5400, min_energy: 0.5 })], [/1 h 30 min and the first 0,5 kWh/]],
  [
    'a grace among conditions that say nothing',
    [element(0, { min_duration: 0, max_duration: 1800, day_of_week: [] })],
    [/^After the first 30 min$/],
  ],
  [
    'two free hours on Sundays only',
    [element(0, { max_duration: 7200, day_of_week: ['SUNDAY'] }), element(3)],
    [/^Day of week$/, /^Sun\nFirst 2 h €0/, /^All other days$/, /€3/],
  ],
  [
    'free minutes for little energy',
    [element(0, { max_duration: 1800, max_kwh: 5 })],
    [/^First 30 min\nFirst 5 kWh €0/],
  ],
  ['free minutes without a reservation', [element(0, { max_duration: 1800, reservation: false })], [/^First 30 min\n/]],
  ['a grace too short to name', [element(0, { max_duration: 20 }), element(3)], [/20 s.* €0/, /€3/]],
  [
    'free hours that touch',
    [free('00:00', '06:00'), free('06:00', '07:00'), free('07:00', '08:00'), element(3)],
    [/00:00.*08:00.* €0/, /€3/],
  ],
  ['free hours with a gap', [free('00:00', '06:00'), free('22:00', '24:00')], [/00:00.*06:00/, /22:00.*24:00/]],
  ['a free night', [free('22:00', '24:00'), free('00:00', '06:00')], [/22:00.*06:00/]],
  [
    'the free evening and morning of one day',
    [free('22:00', '00:00', { day_of_week: ['MONDAY'] }), free('00:00', '06:00', { day_of_week: ['MONDAY'] })],
    [/^Day of week$/, /22:00.*23:59/, /00:00.*06:00/],
  ],
  [
    'free hours under other conditions',
    [free('00:00', '06:00'), free('06:00', '08:00', { max_power: 7.4 })],
    [/00:00.*06:00/, /06:00.*08:00.*7,4 kW/s],
  ],
  [
    'the same on two days',
    [element(1, { day_of_week: ['WEDNESDAY'] }), element(1, { day_of_week: ['MONDAY'] }), element(2)],
    [/^Day of week$/, /Mon, Wed €1/, /^All other days$/, /€2/],
  ],
  [
    'another power on another day',
    [element(1, { day_of_week: ['MONDAY'], max_power: 11 }), element(1, { day_of_week: ['TUESDAY'], max_power: 50 })],
    [/^Day of week$/, /Mon\n.*11 kW/, /Tue\n.*50 kW/],
  ],
  ['no components', [{}], [/ €0$/]],
])('%s', (_, energy, lines) => {
  const cards = pricingCards(
    { energy, parking: [element(1)] },
    {
      translation: translationInto('en'),
      formatDate: String,
      formatNumber: numberFormatters({ decimal_separator: 'comma' }, translationInto('en')).formatNumber,
      write: (amount, unit) => `€${amount}${unit}`,
    },
  );
  const shown = cards.flatMap(({ subtitle, sections }) => [
    subtitle,
    ...sections.flatMap(({ title, rows }) => [title, ...rows.map(({ condition, price }) => `${condition} ${price}`)]),
  ]);
  expect(shown.filter(Boolean)).toEqual(lines.map((line) => expect.stringMatching(line)));
});

import { t } from '@/app/localisation/texts';
import type { PriceComponent, TouPeriodGroup } from '@/backend_client';

import { priceTiles } from './priceComponents';
import { categorizePricingPeriods, touSections } from './touPeriods';

const group = (
  startTime: string,
  endTime: string,
  days: Omit<TouPeriodGroup, 'periods'> = {},
  price = 1,
): TouPeriodGroup => ({
  ...days,
  periods: [{ startTime, endTime, priceComponents: [{ type: 'ENERGY', price }] }],
});
const WEDNESDAY = '2026-03-04';

test.each([
  [`${WEDNESDAY}T10:00`, group('10:00', '12:00'), 'current'],
  [`${WEDNESDAY}T10:00`, group('08:00', '10:00'), 'past'],
  [`${WEDNESDAY}T10:00`, group('10:01', '11:00'), 'future'],
  [`${WEDNESDAY}T23:59`, group('20:00', '00:00'), 'current'],
  [`${WEDNESDAY}T00:00`, group('20:00', '00:00'), 'future'],
  [`${WEDNESDAY}T10:00`, group('00:00', '00:00', { endDate: WEDNESDAY }), 'past'],
  [`${WEDNESDAY}T10:00`, group('00:00', '00:00', { startDate: WEDNESDAY }), 'current'],
  [`${WEDNESDAY}T10:00`, group('00:00', '00:00', { dayOfWeek: ['MONDAY', 'THURSDAY'] }), 'future'],
  [`${WEDNESDAY}T10:00`, group('00:00', '00:00', { dayOfWeek: ['MONDAY', 'TUESDAY'] }), undefined],
  [`${WEDNESDAY}T23:00`, group('22:00', '06:00'), 'current'],
  [`${WEDNESDAY}T05:59`, group('22:00', '06:00', { dayOfWeek: ['TUESDAY'] }), 'current'],
  [`${WEDNESDAY}T05:59`, group('22:00', '06:00', { dayOfWeek: ['WEDNESDAY'] }), 'future'],
  [`${WEDNESDAY}T06:00`, group('22:00', '06:00'), 'future'],
  ['2026-03-29T05:30', group('22:00', '06:00', { dayOfWeek: ['SATURDAY'] }), 'current'],
  ['2026-10-25T23:30', group('00:00', '00:00', { dayOfWeek: ['SUNDAY'] }), 'current'],
])('at %s, %j is %s', (now, only, place) => {
  const found = Object.entries(categorizePricingPeriods([only], new Date(now))).find(([, periods]) => periods.length);
  expect(found?.[0]).toBe(place);
});

test('a special date beats a week day; week days with the same prices are listed once', () => {
  const groups = [
    group('00:00', '00:00', { dayOfWeek: ['WEDNESDAY'] }, 1),
    group('00:00', '00:00', { startDate: WEDNESDAY }, 2),
    group('00:00', '00:00', { dayOfWeek: ['SUNDAY'] }, 3),
    group('00:00', '00:00', { dayOfWeek: ['FRIDAY'] }, 4),
    group('00:00', '00:00', { dayOfWeek: ['THURSDAY'] }, 3),
  ];
  const listed = touSections(groups, new Date(`${WEDNESDAY}T10:00`)).map(({ periods }) =>
    periods.map(({ priceComponents, dayOfWeek }) => `${priceComponents[0]?.price} ${dayOfWeek?.join() ?? 'dated'}`),
  );
  expect(listed).toEqual([['2 dated'], ['3 THURSDAY,SUNDAY', '4 FRIDAY']]);
});

test('tiles have their own order, footnotes that of the components; a kind counts once', () => {
  const components: PriceComponent[] = [
    { type: 'ENERGY', price: 1, gracePeriodInSeconds: 5400 },
    { type: 'FLAT', price: 2, gracePeriodInSeconds: 90 },
    { type: 'ENERGY', price: 9, gracePeriodInSeconds: 60 },
  ];
  const { tiles, footnotes } = priceTiles(components, t, (amount, unit) => `€${amount}${unit}`);
  expect(tiles.map(({ title, price }) => `${title} ${price}`)).toEqual(['Connection** €2', 'Energy* €1/kWh']);
  expect(footnotes).toEqual(['*Applied after a grace period of 1 h 30 min', '**Applied after a grace period of 2 min']);
});

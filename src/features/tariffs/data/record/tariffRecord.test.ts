/*
 * Checks the lookup of a tariff by id, the picking of members by price type and the sorting of
 * rows by priority.
 */
import { FlatRateTariffEnum, type Tariff } from '@/backend_client';

import { extractTariffProperties, getTariff, sortPricing } from './tariffRecord';

const tariff = { id: 7, priceType: 'flat rate', priceForSession: 5 } as Tariff;

test.each([
  [7, tariff],
  [8, undefined],
  [0, undefined],
  [undefined, undefined],
])('the tariff with id %p', (id, expected) => {
  // The record does hold a tariff under 0, so the third case shows that an id of 0 counts as no
  // id.
  expect(getTariff(id, { 0: tariff, 7: tariff })).toBe(expected);
});

test('a price table sees its own members only, and none that are missing', () => {
  expect(extractTariffProperties({ ...FlatRateTariffEnum, MinPrice: 'minPrice' }, tariff)).toEqual({
    priceForSession: 5,
  });
});

test('rows follow the operator’s order, and the others come after them', () => {
  const rows = [
    { name: 'a' },
    { name: 'b', priority: 2 },
    { name: 'c' },
    { name: 'd', priority: 1 },
    { name: 'e', priority: 2 },
  ];
  // Rows b and e share priority 2 and keep their given order, as do a and c, which have no
  // priority.
  expect(sortPricing(rows).map(({ name }) => name)).toEqual(['d', 'b', 'e', 'a', 'c']);
});

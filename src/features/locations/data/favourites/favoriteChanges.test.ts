import type { FavoriteEntry } from '@/backend_client';

import { changeFavorites } from './favoriteChanges';

const entry = (id: number, isFavorite: boolean, ...evseIds: number[]): FavoriteEntry => ({ id, evseIds, isFavorite });

const LIST = [entry(1, true), entry(2, false, 21, 22), entry(3, true, 31)];

const changes = [
  ['a new location comes first', { id: 4, isFavorite: true }, [entry(4, true), ...LIST]],
  [
    'a location known by its EVSEs moves up with them',
    { id: 2, isFavorite: true },
    [entry(2, true, 21, 22), entry(1, true), entry(3, true, 31)],
  ],
  ['a location takes its EVSEs along', { id: 3, isFavorite: false }, [entry(1, true), entry(2, false, 21, 22)]],
  ['an EVSE brings its location', { id: 4, evseId: 41, isFavorite: true }, [entry(4, false, 41), ...LIST]],
  [
    'another EVSE comes first, and so does its location',
    { id: 3, evseId: 32, isFavorite: true },
    [entry(3, true, 32, 31), entry(1, true), entry(2, false, 21, 22)],
  ],
  [
    'an EVSE that is listed stays where it is',
    { id: 2, evseId: 22, isFavorite: true },
    [entry(2, false, 21, 22), entry(1, true), entry(3, true, 31)],
  ],
  [
    'a favourite location stays without its last EVSE',
    { id: 3, evseId: 31, isFavorite: false },
    [entry(1, true), entry(2, false, 21, 22), entry(3, true)],
  ],
  ['removing what is no favourite changes nothing', { id: 4, evseId: 41, isFavorite: false }, LIST],
] as const;

test.each(changes)('%s', (_, change, expected) => {
  expect(changeFavorites(LIST, change)).toEqual(expected);
});

test('the last EVSE of a location that is no favourite takes it along', () => {
  expect(changeFavorites([entry(2, false, 21)], { id: 2, evseId: 21, isFavorite: false })).toEqual([]);
});

/*
 * Checks which items a search leaves, and their order, by comparing values.
 */
import { findItems } from './findItems';

const ITEMS = [
  { label: 'ABC', value: 1 },
  { label: 'bca', value: 2 },
  { label: 'other', value: 3, additionalSearchText: 'xABy' },
  { label: 4, value: 4 },
  { label: 'İspanya', value: 5 },
  { label: 'Irak', value: 6 },
];

// "ab" finds item 3 by its additional text. Spaces are not trimmed, so " ab" finds nothing.
it.each([
  ['', [1, 2, 3, 4, 5, 6]],
  ['ab', [1, 3]],
  ['4', [4]],
  ['٤', [4]],
  [' ab', []],
  ['isp', [5]],
  ['İSP', [5]],
  ['ıra', [6]],
])('finds by %j', (search, expected) => {
  expect(findItems(ITEMS, search).map(({ value }) => value)).toEqual(expected);
});

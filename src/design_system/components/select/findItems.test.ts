import { findItems } from './findItems';

const ITEMS = [
  { label: 'ABC', value: 1 },
  { label: 'bca', value: 2 },
  { label: 'other', value: 3, additionalSearchText: 'xABy' },
  { label: 4, value: 4 },
];

it.each([
  ['', [1, 2, 3, 4]],
  ['ab', [1, 3]],
  ['4', [4]],
  [' ab', []],
])('finds by %j', (search, expected) => {
  expect(findItems(ITEMS, search).map(({ value }) => value)).toEqual(expected);
});

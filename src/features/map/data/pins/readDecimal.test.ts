import { readDecimal } from './readDecimal';

test.each([
  '52.516312',
  '-0.000001',
  '-179.9',
  '013',
  '7',
  '.25',
  ' 13.4',
  '1e-7',
  '1.2.3',
  '52.51631234567890123',
  '-.',
  '',
  'east',
])('"%s" is read as the language reads it', (text) =>
  expect(readDecimal(`1,${text},2`, 2, 2 + text.length)).toBe(Number.parseFloat(text)),
);

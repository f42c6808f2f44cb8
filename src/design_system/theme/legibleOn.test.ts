/*
 * Covers the outcomes of `legibleOn`: a colour darkened, one lightened, one legible already, and
 * one not in hex, which comes back untouched.
 */
import { legibleOn } from './legibleOn';

test.each([
  ['yellow on its tint is deepened', '#FDEFBF', '#F8CA2B', '#a1831c'],
  ['navy on black is lightened', '#000000', '#000080', '#5959ac'],
  ['yellow on a dark tint stays', '#4A3D0D', '#F8CA2B', '#F8CA2B'],
  ['a colour that is not written in hex stays', '#FFFFFF', 'yellow', 'yellow'],
])('%s', (_, ground, color, shown) => {
  expect(legibleOn(ground, color)).toBe(shown);
});

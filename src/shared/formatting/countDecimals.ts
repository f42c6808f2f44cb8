/**
 * "1.25" → 2.
 * @public
 */
export const countDecimals = (numeric: string): number => {
  // Without a point there are none, and "1." has none either.
  const point = numeric.indexOf('.');
  return point < 0 ? 0 : numeric.length - point - 1;
};

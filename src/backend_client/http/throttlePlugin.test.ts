/*
 * Draws 200 delays per set of options and compares the distinct values, so a missing value fails
 * like an unexpected one.
 */
import { getThrottleDelay, type ThrottleOptions } from './throttlePlugin';

test.each<[ThrottleOptions | undefined, number[]]>([
  [undefined, [3]],
  [{ fixed: 0 }, [0]],
  [{ min: 0, max: 5 }, [3]],
  [{ min: 2, max: 4, fixed: 9 }, [2, 3, 4]],
])('%j delays by one of %j seconds', (options, expected) => {
  const delays = new Set(Array.from({ length: 200 }, () => getThrottleDelay(options)));
  expect(delays).toEqual(new Set(expected));
});

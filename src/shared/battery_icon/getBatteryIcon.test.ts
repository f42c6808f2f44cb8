/*
 * Checks the values on both sides of each limit, and NaN, which fails every comparison and so ends
 * at the empty glyph.
 */
import { getBatteryIcon } from './getBatteryIcon';

test.each([
  [92, 'battery-full'],
  [91.9, 'battery-high'],
  [70, 'battery-high'],
  [69, 'battery-medium'],
  [40, 'battery-medium'],
  [39, 'battery-low'],
  [3, 'battery-low'],
  [2, 'battery-empty'],
  [NaN, 'battery-empty'],
])('%d %% shows %s', (stateOfCharge, expected) => {
  expect(getBatteryIcon(stateOfCharge)).toBe(expected);
});

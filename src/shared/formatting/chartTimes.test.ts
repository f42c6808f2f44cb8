/*
 * Covers no points, no span, nine minutes and ten, the shortest span with a middle: 8 there,
 * rounded to 10.
 */
import { chartTimes } from './chartTimes';

const at = (minute: number) => new Date(2026, 4, 1, 10, minute);

test.each([
  [[], {}],
  [[3, 3], { start: at(3) }],
  [[3, 12], { start: at(3), end: at(12) }],
  [[3, 5, 13], { start: at(3), middle: at(10), end: at(13) }],
])('the axis of points at minutes %j', (minutes, times) => {
  expect(chartTimes(minutes.map((minute) => ({ time: at(minute) })))).toEqual(times);
});

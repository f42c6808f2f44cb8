/*
 * Checks the slider's arithmetic without rendering: limits of a move, rounding to steps, the
 * choice of a thumb, key steps and the label's shift.
 */
import { labelShift, moveThumb, nearestThumb, stepFrom, thumbTowards, valueAt } from './sliderValues';

const RANGE = { minimumValue: 1, maximumValue: 20, step: 1 };

// With thumbs at 5 and 15, the first stops at 15 - 1 = 14 when sent to 18, and the second at 5 + 1
// = 6 when sent to 2.
it.each([
  { values: [10], thumb: 0, to: 30, expected: [20] },
  { values: [5, 15], thumb: 0, to: 7, expected: [7, 15] },
  { values: [5, 15], thumb: 0, to: 18, expected: [14, 15] },
  { values: [5, 15], thumb: 1, to: 2, expected: [5, 6] },
  // In binary fractions, three steps of 0.1 add up to this.
  { values: [1], thumb: 0, to: 1.3000000000000003, expected: [1.3] },
])('moves thumb $thumb of $values to $to', ({ values, thumb, to, expected }) => {
  expect(moveThumb(values, thumb, to, RANGE)).toEqual(expected);
});

// Half of the track is 0.5 * 19 = 9.5 steps, rounded to 10, which gives 1 + 10 = 11.
it.each([
  { ratio: 0, value: 1 },
  { ratio: 0.5, value: 11 },
  { ratio: 1, value: 20 },
])('stops at $value for $ratio of the track', ({ ratio, value }) => {
  expect(valueAt(ratio, RANGE)).toBe(value);
});

it('takes the thumb next to the finger', () => {
  expect([0, 0.4, 0.6, 1].map((ratio) => nearestThumb([5, 15], ratio, RANGE))).toEqual([0, 0, 1, 1]);
});

it.each([
  { value: 1, ratio: 0, expected: 1 },
  { value: 10, ratio: 0.3, expected: 0 },
  { value: 10, ratio: 0.7, expected: 1 },
  { value: 20, ratio: 1, expected: 0 },
])('takes a thumb that can move from $value, where both are', ({ value, ratio, expected }) => {
  expect(nearestThumb([value, value], ratio, RANGE)).toBe(expected);
});

it('drags that thumb of two on one spot which can go where the finger goes', () => {
  // Lists the choice for a drag down with each thumb pressed, then for a drag up. The values 10
  // and 11 are 1/19 apart, about 0.05 and within the reach of 0.1, so the direction decides; 5 and
  // 15 are too far apart, and the pressed thumb stays.
  const thumbs = (values: number[]) =>
    [false, true].flatMap((isUp) => [0, 1].map((pressed) => thumbTowards(values, pressed, isUp, RANGE, 0.1)));
  expect(thumbs([10, 11])).toEqual([0, 0, 1, 1]);
  expect(thumbs([5, 15])).toEqual([0, 1, 0, 1]);
});

// 22 is 4.4 steps of 5, so a step down counts from 5 and lands on 4 * 5 = 20; 7 is 1.4 steps, so a
// step up counts from 1 and lands on 10.
it.each([
  { value: 22, steps: -1, step: 5, expected: 20 },
  { value: 20, steps: -1, step: 5, expected: 15 },
  { value: 7, steps: 1, step: 5, expected: 10 },
  { value: 0.3, steps: 1, step: 0.1, expected: 0.4 },
])('comes from $value to $expected by a key', ({ value, steps, step, expected }) => {
  expect(stepFrom(value, steps, { minimumValue: 0, maximumValue: 22, step })).toBeCloseTo(expected);
});

// A label 100 wide on a track of 300 needs its middle between 50 and 250, hence 34 points inwards
// at either end.
it('keeps a label above the track', () => {
  expect([16, 150, 284].map((middle) => labelShift(middle, 100, 300))).toEqual([34, 0, -34]);
});

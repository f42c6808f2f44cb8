export interface SliderRange {
  minimumValue: number;
  maximumValue: number;
  step: number;
}

const between = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));

/** How far along the track a value is, from 0 to 1. */
export const ratioOf = (value: number, { minimumValue, maximumValue }: SliderRange): number =>
  maximumValue > minimumValue ? between(0, (value - minimumValue) / (maximumValue - minimumValue), 1) : 0;

/** The step that is nearest to this point of the track. */
export const valueAt = (ratio: number, { minimumValue, maximumValue, step }: SliderRange): number =>
  minimumValue + Math.round((ratio * (maximumValue - minimumValue)) / step) * step;

/** The values after one thumb was moved: it stays on the track, and a step away from its neighbours. */
export const moveThumb = (
  values: readonly number[],
  thumb: number,
  value: number,
  { minimumValue, maximumValue, step }: SliderRange,
): number[] => {
  const before = values[thumb - 1];
  const after = values[thumb + 1];
  const least = before === undefined ? minimumValue : before + step;
  const most = after === undefined ? maximumValue : after - step;
  // Cuts off the errors of binary fractions, as with steps of 0.1.
  const rounded = Number(value.toPrecision(12));
  return values.map((old, index) => (index === thumb ? between(least, rounded, Math.max(least, most)) : old));
};

/** The thumb that a press at this point of the track moves. */
export const nearestThumb = (values: readonly number[], ratio: number, range: SliderRange): number => {
  const places = values.map((value) => ratioOf(value, range));
  const distances = places.map((place) => Math.abs(place - ratio));
  const nearest = distances.indexOf(Math.min(...distances));
  const place = places[nearest] ?? 0;
  // Of several thumbs at one place only the last can go up. At the track's start none can go down.
  return ratio > place || place === 0 ? places.lastIndexOf(place) : nearest;
};

/** Of thumbs that lie on one another, no further apart than `reach`, the one that can move in this direction. */
export const thumbTowards = (
  values: readonly number[],
  thumb: number,
  isUp: boolean,
  range: SliderRange,
  reach: number,
): number => {
  const places = values.map((value) => ratioOf(value, range));
  const here = places.flatMap((place, index) => (Math.abs(place - (places[thumb] ?? 0)) <= reach ? [index] : []));
  return here.at(isUp ? -1 : 0) ?? thumb;
};

/** The value so many steps away. From between two steps, where the maximum may lie, the first leads to the nearest. */
export const stepFrom = (value: number, steps: number, { minimumValue, step }: SliderRange): number => {
  const place = Number(((value - minimumValue) / step).toFixed(9));
  return minimumValue + ((steps > 0 ? Math.floor(place) : Math.ceil(place)) + steps) * step;
};

/** How many points a label must move towards the track's end to stay above the track. `middle` is that of its thumb. */
export const labelShift = (middle: number, labelWidth: number, trackWidth: number): number =>
  between(labelWidth / 2, middle, trackWidth - labelWidth / 2) - middle;

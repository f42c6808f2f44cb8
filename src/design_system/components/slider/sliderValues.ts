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

/** The values after one thumb was moved; it stays on the track, and a step away from its neighbours. */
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
  // Cuts off what binary fractions add to steps such as 0.1.
  const rounded = Number(value.toPrecision(12));
  return values.map((old, index) => (index === thumb ? between(least, rounded, Math.max(least, most)) : old));
};

/** The thumb that a press at this point of the track means. */
export const nearestThumb = (values: readonly number[], ratio: number, range: SliderRange): number => {
  const places = values.map((value) => ratioOf(value, range));
  const distances = places.map((place) => Math.abs(place - ratio));
  const nearest = distances.indexOf(Math.min(...distances));
  const place = places[nearest] ?? 0;
  // Of several on one spot only the last can go up, and from the track's start none can go down.
  return ratio > place || place === 0 ? places.lastIndexOf(place) : nearest;
};

/** Of thumbs that lie on one another, no further apart than `reach` of the track, the one that can go this way. */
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

/** So many steps on, or back. From between two steps, where the maximum may lie, the first leads to the nearest. */
export const stepFrom = (value: number, steps: number, { minimumValue, step }: SliderRange): number => {
  const place = Number(((value - minimumValue) / step).toFixed(9));
  return minimumValue + ((steps > 0 ? Math.floor(place) : Math.ceil(place)) + steps) * step;
};

/** How far a label must move towards the track's end to stay above the track; `middle` is its thumb's. In points. */
export const labelShift = (middle: number, labelWidth: number, trackWidth: number): number =>
  between(labelWidth / 2, middle, trackWidth - labelWidth / 2) - middle;

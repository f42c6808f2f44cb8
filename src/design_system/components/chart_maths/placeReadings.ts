import { CHART_HEIGHT } from './chartHeight';
import { type ChartPoint, hasValue } from './ChartPoint';

/** A place in the drawing area, counted from its top corner on the side of the earliest time. */
export interface ChartPosition {
  x: number;
  y: number;
}

/**
 * Spreads readings over the width by their time; null stands for a reading without a value. The scale begins at 0: a
 * value below, such as a negative price, lies on its bottom line.
 */
export const placeReadings = (
  readings: readonly ChartPoint[],
  { width, maximum }: { width: number; maximum: number },
): (ChartPosition | null)[] => {
  const times = readings.map(({ time }) => time.getTime());
  const first = Math.min(...times);
  const span = Math.max(...times) - first || 1;
  return readings.map((reading) =>
    hasValue(reading)
      ? {
          x: ((reading.time.getTime() - first) / span) * width,
          y: CHART_HEIGHT * (1 - Math.max(0, reading.value) / (maximum || 1)),
        }
      : null,
  );
};

import { type ChartPoint, hasValue } from './ChartPoint';

/** The top and the middle of a scale that holds all points, in whole numbers. */
export const getMaxAndAvgChargeValues = (
  schedule: readonly ChartPoint[],
  power: readonly ChartPoint[],
): { maxCharge: number; averageCharge: number } => {
  const highest = [...schedule, ...power].filter(hasValue).reduce((most, { value }) => Math.max(most, value), 0);
  const maxCharge = Math.ceil(highest);
  return { maxCharge, averageCharge: Math.round(maxCharge / 2) };
};

import type { SmartChargingScheduleEntry } from './SmartChargingScheduleEntry';

/** One reading of a chart. Where it has no value, the line is interrupted. */
export interface ChartPoint {
  time: Date;
  value: number | null;
}

/** What a charger may draw, in kW, from this time on until the next point. */
export interface ScheduleChartPoint extends ChartPoint {
  type: SmartChargingScheduleEntry['type'] | null;
}

/** Whether the point has a value: a charge limit may come without one. */
export const hasValue = <Point extends ChartPoint>(point: Point): point is Point & { value: number } =>
  Number.isFinite(point.value);

import type { SmartChargingScheduleEntry } from './SmartChargingScheduleEntry';

import type { ChartPoint, ScheduleChartPoint } from './ChartPoint';
import { timeComporatorAsc } from './timeComporatorAsc';

const toPoint = ({ timestamp, limit, type }: SmartChargingScheduleEntry): ScheduleChartPoint => ({
  time: new Date(timestamp),
  value: limit ?? null,
  type,
});

/** Gives the list that begins later, or ends earlier, a point without a value there. Both lists have to be sorted. */
const widen = <Point extends ChartPoint>(
  points: Point[],
  other: readonly ChartPoint[],
  make: (time: Date) => Point,
) => {
  const [first, last, otherFirst, otherLast] = [points.at(0), points.at(-1), other.at(0), other.at(-1)];
  if (!first || !last || !otherFirst || !otherLast) return points;
  return [
    ...(otherFirst.time < first.time ? [make(otherFirst.time)] : []),
    ...points,
    ...(otherLast.time > last.time ? [make(otherLast.time)] : []),
  ];
};

/** Sorts both lists by time and makes them span the same time, so that they can be drawn on top of each other. */
export const reconcileChartTimeBounds = (
  schedule: readonly SmartChargingScheduleEntry[],
  power: readonly ChartPoint[],
): { chargingSchedule: ScheduleChartPoint[]; powerHistory: ChartPoint[] } => {
  const limits = schedule.map(toPoint).sort(timeComporatorAsc);
  const readings = [...power].sort(timeComporatorAsc);
  return {
    chargingSchedule: widen(limits, readings, (time) => ({ time, value: null, type: null })),
    powerHistory: widen(readings, limits, (time) => ({ time, value: null })),
  };
};

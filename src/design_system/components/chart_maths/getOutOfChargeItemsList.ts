import type { ChartPoint, ScheduleChartPoint } from './ChartPoint';

interface Window {
  start: Date;
  end: Date;
}

/** The times in which a schedule allows no charging. A time without an end doesn't count. */
const closedWindows = (schedule: readonly ScheduleChartPoint[]): Window[] => {
  const windows: Window[] = [];
  let start: Date | undefined;
  for (const { time, value } of schedule) {
    if (value === 0) {
      start ??= time;
    } else if (start) {
      windows.push({ start, end: time });
      start = undefined;
    }
  }
  return windows;
};

/** The power that was drawn although the schedule allowed none. The schedule has to be sorted by time. */
export const getOutOfChargeItemsList = (
  schedule: readonly ScheduleChartPoint[],
  power: readonly ChartPoint[],
): ChartPoint[] => {
  const windows = closedWindows(schedule);
  return power.map((point) =>
    windows.some(({ start, end }) => start <= point.time && point.time <= end) ? point : { ...point, value: null },
  );
};

import type { PowerSample } from '@/backend_client';

interface PowerPoint {
  time: Date;
  /** In kW. */
  value: number;
}

const SECOND = 1000;
const LONGEST_SILENCE_SECONDS = 180;

/** Points at zero for a long gap between two readings: the meter had nothing to count. */
const getMeterValuesGapRangeDates = (time: Date, next: Date): PowerPoint[] =>
  Math.floor((next.getTime() - time.getTime()) / SECOND) > LONGEST_SILENCE_SECONDS
    ? [
        { time: new Date(time.getTime() + SECOND), value: 0 },
        { time: new Date(next.getTime() - SECOND), value: 0 },
      ]
    : [];

export const parsePowerHistory = (readings: readonly PowerSample[]): PowerPoint[] =>
  readings.flatMap(({ timestamp, value }, index) => {
    const time = new Date(timestamp);
    const next = readings[index + 1];
    return [
      { time, value: Number(value) },
      ...(next ? getMeterValuesGapRangeDates(time, new Date(next.timestamp)) : []),
    ];
  });

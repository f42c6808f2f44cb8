import { roundToNearest10Minutes } from './roundToNearest10Minutes';

const SHORTEST_WITH_MIDDLE_MS = 600_000;

/** The moments that a chart's time axis names. The shorter the chart, the fewer they are. */
export const chartTimes = (points: readonly { time: Date }[]): { start?: Date; middle?: Date; end?: Date } => {
  const start = points[0]?.time;
  const end = points.at(-1)?.time;
  const span = Number(end) - Number(start);
  if (!span) return { start };
  if (span < SHORTEST_WITH_MIDDLE_MS) return { start, end };
  return { start, middle: roundToNearest10Minutes(new Date(Number(start) + span / 2)), end };
};

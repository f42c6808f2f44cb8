import { chartTimes } from '../formatting/chartTimes';
import { getTimeAsString } from '../formatting/getTimeAsString';
import { useDateTimeFormat } from './useDateTimeFormat';

/** The labels of a chart's time axis, in the operator's format. */
export const useChartTime = (points: readonly { time: Date }[]) => {
  const { formatTime } = useDateTimeFormat();
  const { start, middle, end } = chartTimes(points);
  const write = (time: Date | undefined) => (time ? formatTime(getTimeAsString(time)) : '');
  return { startTime: write(start), midTime: write(middle), endTime: write(end) };
};

/*
 * Joins a chart's name, its range from 0 and its hours; an empty part drops out together with its
 * separator.
 */
import type { FormattedChartTime } from './FormattedChartTime';

/** "Power: 0 – 11 kW, 22:00 – 06:00" */
export const chartLabel = (name: string, maximum: string, time: FormattedChartTime | undefined): string => {
  const hours = [time?.startTime, time?.endTime].filter(Boolean).join(' – ');
  return [`${name} 0 – ${maximum}`, hours].filter(Boolean).join(', ');
};

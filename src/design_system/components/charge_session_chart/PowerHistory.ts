import type { ChartPoint } from '../chart_maths/ChartPoint';
import type { FormattedChartTime } from '../chart_parts/FormattedChartTime';

/** What every chart of a charging session draws. */
export interface PowerHistory {
  /** The measured power, in the order of time. */
  powerHistory?: readonly ChartPoint[];
  formattedTime?: FormattedChartTime;
  /** The unit on the scale. */
  metrics?: string;
}

/** One list for every draw: a new one would have the chart calculated again. */
export const NO_READINGS: readonly ChartPoint[] = [];

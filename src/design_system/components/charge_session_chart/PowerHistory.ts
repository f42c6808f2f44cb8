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

/** A shared list: with a new one for each draw, the chart would be calculated again. */
export const NO_READINGS: readonly ChartPoint[] = [];

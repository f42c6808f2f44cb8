import { CHART_HEIGHT } from './chartHeight';
import { type ChartPoint, hasValue, type ScheduleChartPoint } from './ChartPoint';

/** The schedule's last quarter lies beyond what the mark of a record may reach. */
const REACH = 0.75;

interface Situation {
  smartChargingSchedule: readonly ScheduleChartPoint[];
  maxCharge: number;
  chartWidth: number;
  pointToCalculate: ChartPoint | undefined;
}

/** Where a single record stands on a chart; null when the chart has no scale for it. */
export const calculateRecordXandY = ({
  smartChargingSchedule,
  maxCharge,
  chartWidth,
  pointToCalculate,
}: Situation): { xPos: number; yPos: number } | null => {
  if (!pointToCalculate || smartChargingSchedule.length < 2) return null;

  const times = smartChargingSchedule.map(({ time }) => time.getTime());
  const first = Math.min(...times);
  const share = (pointToCalculate.time.getTime() - first) / (Math.max(...times) - first);
  const level = hasValue(pointToCalculate) && pointToCalculate.value !== 0 ? pointToCalculate.value / maxCharge : 1;
  if (!Number.isFinite(share) || !Number.isFinite(level)) return null;

  return { xPos: share * REACH * chartWidth, yPos: (1 - level) * CHART_HEIGHT };
};

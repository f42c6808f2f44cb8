import { CHART_HEIGHT } from '../chart_maths/chartHeight';

interface Situation {
  /** Of the reading. */
  x: number;
  y: number;
  box: { width: number; height: number };
  chartWidth: number;
}

/** Puts the box with a reading's time beside its line where that would leave the chart, and off the reading. */
export const placeTimeBox = ({ x, y, box, chartWidth }: Situation): { x: number; y: number } => {
  const beside = () => {
    if (x + box.width / 2 >= chartWidth) return x - box.width;
    return x - box.width / 2 < 0 ? x : x - 20;
  };
  return { x: beside(), y: y > CHART_HEIGHT / 2 ? y - 1.5 * box.height : y + box.height / 2 };
};

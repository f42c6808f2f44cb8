import { CHART_HEIGHT } from '../chart_maths/chartHeight';

interface Situation {
  /** The place of the reading. */
  x: number;
  y: number;
  box: { width: number; height: number };
  chartWidth: number;
}

/** Places the box with a reading's time: never on the reading, and beside its line where it would leave the chart. */
export const placeTimeBox = ({ x, y, box, chartWidth }: Situation): { x: number; y: number } => {
  const beside = () => {
    if (x + box.width / 2 >= chartWidth) return x - box.width;
    return x - box.width / 2 < 0 ? x : x - 20;
  };
  return { x: beside(), y: y > CHART_HEIGHT / 2 ? y - 1.5 * box.height : y + box.height / 2 };
};

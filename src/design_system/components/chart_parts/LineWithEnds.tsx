import type { ChartPosition } from '../chart_maths/placeReadings';
import { ChartLine } from './ChartLine';
import { DataPoint } from './DataPoint';

interface Props {
  positions: readonly (ChartPosition | null)[];
  width: number;
  color: string;
  isMirrored: boolean;
}

/** A line with a dot on its first and on its last reading. */
export const LineWithEnds = ({ positions, ...line }: Props) => {
  const first = positions.find((position) => position !== null);
  const last = positions.findLast((position) => position !== null);
  return (
    <>
      <ChartLine positions={positions} {...line} />
      {first && <DataPoint {...first} />}
      {last && <DataPoint {...last} />}
    </>
  );
};

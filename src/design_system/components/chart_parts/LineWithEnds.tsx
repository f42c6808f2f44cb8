import type { ComponentProps } from 'react';

import { ChartLine } from './ChartLine';
import { DataPoint } from './DataPoint';

/** A line with a dot on its first and on its last reading. */
export const LineWithEnds = (line: ComponentProps<typeof ChartLine>) => {
  const first = line.positions.find((position) => position !== null);
  const last = line.positions.findLast((position) => position !== null);
  return (
    <>
      <ChartLine {...line} />
      {first && <DataPoint {...first} />}
      {last && <DataPoint {...last} />}
    </>
  );
};

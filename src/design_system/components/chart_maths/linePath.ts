import type { ChartPosition } from './placeReadings';

const rounded = (coordinate: number) => Math.round(coordinate * 10) / 10;

/** Path data of a line through all positions, interrupted where there is none. */
export const linePath = (positions: readonly (ChartPosition | null)[]): string => {
  let pen = 'M';
  return positions
    .map((position) => {
      if (!position) {
        pen = 'M';
        return '';
      }
      const step = `${pen}${rounded(position.x)},${rounded(position.y)}`;
      pen = 'L';
      return step;
    })
    .join('');
};

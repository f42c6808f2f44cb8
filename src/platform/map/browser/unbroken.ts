/**
 * Prepares a ring of the globe for a flat map: where it crosses the 180th meridian it goes on beyond it, in place of
 * jumping across the world. A ring round the south pole is closed along the map's lower edge.
 */
export const unbroken = (ring: number[][]): number[][] => {
  const first = ring[0]?.[0] ?? 0;
  let last = first;
  const points = ring.map(([longitude = 0, latitude = 0]) => {
    last = longitude + 360 * Math.round((last - longitude) / 360);
    return [last, latitude];
  });
  return Math.abs(last - first) < 180 ? points : [...points, [last, -90], [first, -90], ...points.slice(0, 1)];
};

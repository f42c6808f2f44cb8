export interface PointAvailability {
  /** The shares of a location's chargers in percent; the rest is in use. */
  available: number;
  unknown: number;
}

/** Reads "3,1,0": how many chargers are free, in use, unknown. */
export const calculatePointAvailability = (counts: string): PointAvailability => {
  const [available = 0, inUse = 0, unknown = 0] = String(counts).split(',').map(Number);
  const percent = 100 / (available + inUse + unknown);
  // Text that can't be read counts as "all unknown".
  return Number.isFinite(percent) && Math.min(available, inUse, unknown) >= 0
    ? { available: available * percent, unknown: unknown * percent }
    : { available: 0, unknown: 100 };
};

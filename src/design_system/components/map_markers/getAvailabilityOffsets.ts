import type { PointAvailability } from './calculatePointAvailability';

/**
 * Dash offsets for two arcs that begin at the top of a ring. The available one lies on the unknown
 * one, which therefore reaches as far as both together.
 */
export const getAvailabilityOffsets = (
  circumference: number,
  available: PointAvailability['available'],
  unknown: PointAvailability['unknown'],
) => ({
  availableOffset: circumference * (1 - available / 100),
  unknownOffset: circumference * (1 - (available + unknown) / 100),
});

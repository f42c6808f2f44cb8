import { calculateDistance } from '@/features/locations/data/distances';
import type { Position } from '@/platform/geolocation/types';

import { type PinFeature, positionOf } from '../../data/pins/PinFeature';

export const geNearestPinLocation = (from: Position, pins: readonly PinFeature[]): Position | undefined => {
  let nearest: { position?: Position; distance: number } = { distance: Infinity };
  for (const position of pins.map(positionOf)) {
    const distance = calculateDistance(from, position, undefined);
    if (distance < nearest.distance) nearest = { position, distance };
  }
  return nearest.position;
};

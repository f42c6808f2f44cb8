import type { LocationId } from '@/backend_client';

import type { PinFeature, PinIndexes } from './PinFeature';

export const hasPinIndexExist = (id: LocationId, pinIndexes: PinIndexes): boolean => pinIndexes.has(id);

export const replaceByPinId = (pins: readonly PinFeature[], pin: PinFeature): PinFeature[] =>
  pins.map((each) => (each.properties.id === pin.properties.id ? pin : each));

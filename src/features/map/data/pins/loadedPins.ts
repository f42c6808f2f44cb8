import type { LocationId } from '@/backend_client';

import type { PinFeature, PinIndexes } from './PinFeature';

/** Indexes are made once, and reused for a changed list in the same order: there can be many events a second. */
const indexesOfList = new WeakMap<readonly PinFeature[], PinIndexes>();

export const pinIndexesOf = (pins: readonly PinFeature[]): PinIndexes => {
  const indexes = indexesOfList.get(pins) ?? new Map(pins.map(({ properties }, index) => [properties.id, index]));
  indexesOfList.set(pins, indexes);
  return indexes;
};

export const hasPinIndexExist = (id: LocationId, pinIndexes: PinIndexes): boolean => pinIndexes.has(id);

export const findPin = (pins: readonly PinFeature[], id: LocationId): PinFeature | undefined =>
  pins[pinIndexesOf(pins).get(id) ?? -1];

export const replaceByPinId = (pins: readonly PinFeature[], pin: PinFeature): PinFeature[] => {
  const indexes = pinIndexesOf(pins);
  const index = indexes.get(pin.properties.id);
  const changed = [...pins];
  if (index !== undefined) changed[index] = pin;
  indexesOfList.set(changed, indexes);
  return changed;
};

/**
 * Puts into a late `answer` the pins that events have changed since it was asked for, when the map held `before`. If
 * another answer came meanwhile, the changes can't be told.
 */
export const withAnnounced = (
  answer: PinFeature[],
  before: readonly PinFeature[],
  now: readonly PinFeature[],
): PinFeature[] => {
  if (now === before || pinIndexesOf(now) !== pinIndexesOf(before)) return answer;
  const announced = new Map(now.filter((pin, index) => pin !== before[index]).map((pin) => [pin.properties.id, pin]));
  return answer.map((pin) => announced.get(pin.properties.id) ?? pin);
};

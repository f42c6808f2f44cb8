import type { LocationId } from '@/backend_client';
import { evsesOf, found } from '../world/find';
import type { World } from '../world/World';

/** Degrees between two neighbouring places, roughly. */
const GAP = 0.004;
const GOLDEN_ANGLE = 2.39996;

/** Copies of the first location, each with one EVSE, in a spiral around it. */
export const addManyPlaces = (world: World, count: number): LocationId[] => {
  const first = found([...world.places.values()][0]);
  const [latitude = 0, longitude = 0] = first.details.location.split(',').map(Number);
  return Array.from({ length: count }, (_, index) => {
    const id = world.nextId();
    const [radius, angle] = [GAP * Math.sqrt(index + 1), GOLDEN_ANGLE * index];
    const location = [latitude + radius * Math.sin(angle), longitude + radius * Math.cos(angle)]
      .map((part) => part.toFixed(5))
      .join(',');
    const evse = { ...found(evsesOf(first)[0]), id: world.nextId(), identifier: `X${id}`, emi3Identifier: null };
    world.places.set(id, {
      ...first,
      details: { id, name: `Place ${index + 1}`, location, zones: [{ evses: [evse] }] },
    });
    return id;
  });
};

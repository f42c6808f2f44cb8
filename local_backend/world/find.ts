import type { EvseDetails } from '@/backend_client';
import { Refusal } from '../http/Refusal';
import type { HomeCharger } from './HomeCharger';
import type { Place } from './Place';
import type { Session } from './Session';
import type { World } from './World';

export interface FoundEvse {
  place: Place;
  evse: EvseDetails;
}

/** Refuses the request with 404 where the id has found nothing. */
export const found = <Thing>(thing: Thing | null | undefined): Thing => {
  if (thing === null || thing === undefined) throw new Refusal(404, 'This was not found.');
  return thing;
};

export const evsesOf = (place: Place): EvseDetails[] => place.details.zones.flatMap((zone) => zone.evses);

/** Finds an EVSE by the number on the charger, by its international id or by its `id`, tried in this order. */
export const findEvse = (world: World, code: string | number): FoundEvse | undefined => {
  const sought = String(code).toUpperCase();
  const all = [...world.places.values()].flatMap((place) => evsesOf(place).map((evse) => ({ place, evse })));
  return (
    all.find(({ evse }) => evse.identifier.toUpperCase() === sought) ??
    all.find(({ evse }) => evse.emi3Identifier?.toUpperCase() === sought) ??
    all.find(({ evse }) => String(evse.id) === sought)
  );
};

/** Finds a home charger by the same codes, or by its own `id`, as its owner types it. */
export const findCharger = (world: World, code: string | number): HomeCharger | undefined => {
  const sought = String(code).toUpperCase();
  return [...world.chargers.values()].find(({ id, record }) =>
    [id, ...record.evses.flatMap((evse) => [evse.identifier, evse.emi3Identifier, evse.id])].some(
      (each) => String(each).toUpperCase() === sought,
    ),
  );
};

/** The user's own session with this id. */
export const sessionOf = (world: World, userId: number, sessionId: string): Session => {
  const session = found(world.sessions.get(sessionId));
  const charger = session.record.isPersonal ? findCharger(world, session.evseId) : undefined;
  return found(session.userId === userId || charger?.ownerId === userId ? session : undefined);
};

const RUNNING = ['pending', 'waiting_for_start', 'starting', 'active', 'stopping', 'waiting_for_lock', 'unknown'];
export const isRunning = ({ record }: Session): boolean => RUNNING.includes(record.status);

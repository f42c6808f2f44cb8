/*
 * Keeps the reservations of EVSEs: a free place is held for its user for some minutes, a taken one
 * gets a queue. The queue has no list of its own; it is those entries of world.reservations that
 * are 'queued', in the order in which they were pushed. Whenever a held place is given up, or a
 * session frees it, passOnReservation activates the first of them. Timers aren't cancelled, so
 * they look at the current state again before they act.
 */
import type { ReservationStatus } from '@/backend_client';
import type { Backend } from '../Backend';
import { findEvse, isRunning, type FoundEvse } from '../world/find';
import { operatorIn } from '../world/operatorOf';
import type { Reservation } from '../world/Reservation';
import type { User } from '../world/User';
import { changeEvse } from './changeEvse';

/** After so many seconds a stranger leaves the place that somebody waits for. */
const STRANGER_LEAVES = 60;

const isHeld = ({ record }: Reservation): boolean => record.status === 'active' || record.status === 'queued';

/**
 * Counts queued reservations as well as active ones. As reserve cancels what this finds, a user
 * comes to hold one at a time.
 */
export const heldBy = ({ world }: Backend, user: User): Reservation | undefined =>
  world.reservations.find((each) => each.userId === user.profile.id && isHeld(each));

/** The queue for this EVSE, in its order. */
export const queueAt = ({ world }: Backend, evseId: number): Reservation[] =>
  world.reservations.filter(({ record }) => record.evseId === evseId && record.status === 'queued');

const tell = ({ broadcast }: Backend, { record, userId }: Reservation): void =>
  broadcast.toUser(userId, 'ReservationChanged', { reservation: record });

/**
 * The EVSE is neither reserved nor used by a running session of this backend, so whoever occupies
 * it is nobody the world knows.
 */
const isHeldByStranger = ({ world }: Backend, { evse }: FoundEvse): boolean =>
  evse.reservationId === null &&
  ![...world.sessions.values()].some((each) => each.evseId === evse.id && isRunning(each));

const minutesAt = (world: Backend['world'], { place }: FoundEvse): number =>
  operatorIn(world, place.country).global.features?.reservations?.reservationMinutes ?? 15;

export const reserve = (backend: Backend, user: User, found: FoundEvse): Reservation => {
  const { world } = backend;
  const { evse } = found;
  const earlier = heldBy(backend, user);
  // Comes before the new entry and before isAvailable is read, since it can pass this very EVSE on
  // to somebody in the queue.
  if (earlier) endReservation(backend, earlier, 'canceled');
  const reservation: Reservation = {
    userId: user.profile.id,
    record: {
      id: world.nextId(),
      evseId: evse.id,
      evseIdentifier: evse.identifier,
      status: 'queued',
      periodMinutes: minutesAt(world, found),
    },
  };
  world.reservations.push(reservation);
  if (evse.isAvailable) activate(backend, reservation, found);
  else {
    backend.clock.after(STRANGER_LEAVES, () => {
      // Within the minute the queue may have emptied, or a session or a reservation may have taken
      // the place. Then it isn't freed.
      if (queueAt(backend, evse.id).length === 0 || !isHeldByStranger(backend, found)) return;
      changeEvse(backend, found, { status: 'available' });
      passOnReservation(backend, found);
    });
  }
  return reservation;
};

const activate = (backend: Backend, reservation: Reservation, found: FoundEvse): void => {
  const { world, clock } = backend;
  const minutes = minutesAt(world, found);
  Object.assign(reservation.record, { status: 'active', reservedAt: clock.iso(), periodMinutes: minutes });
  changeEvse(backend, found, { status: 'reserved', reservationId: reservation.record.id });
  tell(backend, reservation);
  // With the default of 15 minutes this fires after 900 seconds. A reservation redeemed or
  // cancelled by then is no longer 'active' and is left alone.
  clock.after(minutes * 60, () => {
    if (reservation.record.status === 'active') endReservation(backend, reservation, 'expired');
  });
};

export const endReservation = (backend: Backend, reservation: Reservation, status: ReservationStatus): void => {
  // Read before the status is overwritten: only an active reservation holds the EVSE. Ending a
  // queued one just takes it out of the queue.
  const wasActive = reservation.record.status === 'active';
  reservation.record.status = status;
  tell(backend, reservation);
  const found = findEvse(backend.world, reservation.record.evseIdentifier);
  if (!wasActive || !found) return;
  changeEvse(backend, found, { status: 'available', reservationId: null });
  passOnReservation(backend, found);
};

/** Ends the reservation of a user who starts to charge. */
export const redeemReservation = (backend: Backend, user: User, { evse }: FoundEvse): void => {
  const reservation = heldBy(backend, user);
  // Also returns when the user holds no reservation, as undefined equals no id. One for another
  // EVSE stays in force.
  if (reservation?.record.evseId !== evse.id) return;
  reservation.record.status = 'done';
  evse.reservationId = null;
  tell(backend, reservation);
};

/** A place has become free: the next in the queue holds it. */
export const passOnReservation = (backend: Backend, found: FoundEvse): void => {
  const [next] = queueAt(backend, found.evse.id);
  if (next) activate(backend, next, found);
};

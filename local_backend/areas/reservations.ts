/*
 * Handlers through which a signed-in user reads, creates and cancels a reservation of an EVSE and
 * sees their place in its queue. One function decides why an EVSE can't be reserved; the
 * restriction request answers with its text, and creation refuses with the same text. The
 * reservations themselves are kept behind the backend and reached through the imported functions,
 * so these handlers hold no state.
 */
import { number, object } from 'yup';
import type { Backend } from '../Backend';
import { forUser, type Answers } from '../http/Answers';
import { read } from '../http/read';
import { Refusal } from '../http/Refusal';
import { endReservation, heldBy, queueAt, reserve } from '../lives/reservation';
import { findEvse, found, isRunning, type FoundEvse } from '../world/find';
import { operatorIn } from '../world/operatorOf';
import type { User } from '../world/User';

/** Why this user can't reserve the EVSE now; "" if they can. */
const restriction = (backend: Backend, user: User, { evse, place }: FoundEvse): string => {
  const { world } = backend;
  // Without a reservations entry both switches are undefined, so the first check below refuses.
  const { isEnabled, isQueueEnabled } = operatorIn(world, place.country).global.features?.reservations ?? {};
  // Only a running public session counts here; charging on a personal charger doesn't keep the
  // user from reserving.
  const isCharging = [...world.sessions.values()].some(
    (session) => session.userId === user.profile.id && !session.record.isPersonal && isRunning(session),
  );
  // The order of the checks decides which text is given when several apply: a charger that takes
  // no reservations says so even while it is out of order.
  if (!isEnabled || !evse.canReserve) return 'This charger can’t be reserved.';
  if (evse.isTemporarilyUnavailable || evse.isLongTermUnavailable) return 'This charger is out of order.';
  if (isCharging) return 'You can reserve again when your charging session has ended.';
  // The user's own reservation may be what makes the EVSE unavailable, so holding it counts as
  // free.
  const isFreeForUser = evse.isAvailable || heldBy(backend, user)?.record.evseId === evse.id;
  return isFreeForUser || isQueueEnabled ? '' : 'This charger can’t be reserved right now.';
};

export const reservationsArea = {
  getActiveReservation: forUser(({ user }, backend) => {
    // A queued record goes out under its own key, so that the app doesn't take a place in the
    // queue for a reservation.
    const record = heldBy(backend, user)?.record;
    if (!record) return {};
    return record.status === 'queued' ? { queued: record } : { reservation: record };
  }),

  getReservationRestrictionByEvseId: forUser(({ path, user }, backend) => ({
    restriction: restriction(backend, user, found(findEvse(backend.world, path['evseId'] ?? ''))),
  })),

  createReservation: forUser(({ body, user }, backend) => {
    const { evseId } = read(object({ evseId: number().required() }), body);
    const evse = found(findEvse(backend.world, evseId));
    const reason = restriction(backend, user, evse);
    if (reason) throw new Refusal(409, reason);
    const held = heldBy(backend, user);
    // Asking again for the EVSE already held returns the existing record instead of making a
    // second one.
    return { reservation: (held?.record.evseId === evse.evse.id ? held : reserve(backend, user, evse)).record };
  }),

  deleteReservation: forUser(({ path, user }, backend) => {
    const held = found(heldBy(backend, user));
    // The path carries the id as text, so the numeric id is turned into text before the
    // comparison.
    if (String(held.record.id) !== path['reservation_id']) throw new Refusal(404, 'This reservation has ended.');
    endReservation(backend, held, 'canceled');
    return { reservation: held.record };
  }),

  getReservationQueueByEvseId: forUser(({ path, user }, backend) => {
    const queue = queueAt(backend, found(findEvse(backend.world, path['evseId'] ?? '')).evse.id);
    const index = queue.findIndex(({ userId }) => userId === user.profile.id);
    // The index counts from 0, so the first in the queue gets 0, and null means that the user
    // isn't queued.
    return { reservationsCount: queue.length, userReservationIndex: index < 0 ? null : index };
  }),
} satisfies Partial<Answers>;

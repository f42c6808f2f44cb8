import { type ChargingSession, type EvseDetails, EVSEStatusEnum } from '@/backend_client';

import type { HeldReservation } from './reservations/reservationRules';

const isOutOfService = (evse: EvseDetails): boolean => evse.isTemporarilyUnavailable || evse.isLongTermUnavailable;

/** For anybody, right now. */
export const isEvseFree = (evse: EvseDetails): boolean =>
  evse.isAvailable && evse.status === EVSEStatusEnum.Available && !isOutOfService(evse);

/** By the user's own reservation: one that has ended may have been of an EVSE that somebody else has reserved since. */
export const isEvseReservedByCurrentUser = (evse: EvseDetails, reservationId: HeldReservation['id']): boolean =>
  Boolean(evse.reservationId) && evse.reservationId === reservationId;

const HOLDS_PLUG: readonly unknown[] = [EVSEStatusEnum.Finishing, EVSEStatusEnum.Occupied];

/** A car is plugged in whose session may be over. Only the backend knows whether it is this user's, who may go on then. */
export const mayBeOwnIdleCar = (evse: EvseDetails): boolean =>
  HOLDS_PLUG.includes(evse.status) && !isOutOfService(evse);

/** For the user, whose own reservation doesn't stand in their way. */
export const isEVSEAvailable = (evse: EvseDetails, reservationId: HeldReservation['id']): boolean =>
  !isOutOfService(evse) && (evse.isAvailable || isEvseReservedByCurrentUser(evse, reservationId));

export const isEvseOccupiedByCurrentUser = (
  sessionsEvseId: string | undefined,
  identifier: string | undefined,
): boolean => sessionsEvseId !== undefined && sessionsEvseId === identifier;

export const getIsSessionCurrentlyInIdlePeriod = (session: ChargingSession | undefined): boolean =>
  Boolean(session?.idleFeeEligible && session.lastPeriod?.state?.includes('idle'));

export interface UsersClaims {
  activeSession?: ChargingSession;
  activeReservation?: HeldReservation;
}

/** Lower comes first: where the user charges, what they have reserved, what is free. */
export const getEvseStatusScore = (evse: EvseDetails, { activeSession, activeReservation }: UsersClaims): number => {
  const isOwn = isEvseOccupiedByCurrentUser(activeSession?.evseId, evse.identifier);
  if (isOwn && evse.status === EVSEStatusEnum.Charging) return -4;
  if (isEvseReservedByCurrentUser(evse, activeReservation?.id)) return -3;
  if (isEvseFree(evse)) return -2;
  return isOutOfService(evse) ? -1 : 0;
};

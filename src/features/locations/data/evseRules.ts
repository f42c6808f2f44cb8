import { type ChargingSession, type EvseDetails, EVSEStatusEnum } from '@/backend_client';

import type { HeldReservation } from './reservations/reservationRules';

const isOutOfService = (evse: EvseDetails): boolean => evse.isTemporarilyUnavailable || evse.isLongTermUnavailable;

/** Whether anybody could charge at the EVSE right now. */
export const isEvseFree = (evse: EvseDetails): boolean =>
  evse.isAvailable && evse.status === EVSEStatusEnum.Available && !isOutOfService(evse);

/** Compares ids: the user's last reservation may be over, and the EVSE reserved by somebody else since. */
export const isEvseReservedByCurrentUser = (evse: EvseDetails, reservationId: HeldReservation['id']): boolean =>
  Boolean(evse.reservationId) && evse.reservationId === reservationId;

const HOLDS_PLUG: readonly unknown[] = [EVSEStatusEnum.Finishing, EVSEStatusEnum.Occupied];

/** Whether a car is plugged in whose session may be over. Only the backend knows if it is this user's. */
export const mayBeOwnIdleCar = (evse: EvseDetails): boolean =>
  HOLDS_PLUG.includes(evse.status) && !isOutOfService(evse);

/** Whether this user can charge at the EVSE, which their own reservation keeps only from others. */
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

/** The order of EVSEs, lowest first: where the user charges, what they have reserved, what is free, the rest. */
export const getEvseStatusScore = (evse: EvseDetails, { activeSession, activeReservation }: UsersClaims): number => {
  const isOwn = isEvseOccupiedByCurrentUser(activeSession?.evseId, evse.identifier);
  if (isOwn && evse.status === EVSEStatusEnum.Charging) return -4;
  if (isEvseReservedByCurrentUser(evse, activeReservation?.id)) return -3;
  if (isEvseFree(evse)) return -2;
  return isOutOfService(evse) ? -1 : 0;
};

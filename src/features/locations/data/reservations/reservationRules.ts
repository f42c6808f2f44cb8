import { type ActiveReservation, ReservationStatus } from '@/backend_client';
import { getRemainingSeconds } from '@/shared/formatting/getRemainingSeconds';

/** Empty when the user has never reserved. */
export type HeldReservation = Partial<ActiveReservation>;

export const isReservationQueued = (reservation: HeldReservation | undefined): boolean =>
  reservation?.status === ReservationStatus.Queued;

/** Waiting for an EVSE counts as having it. */
export const hasActiveReservation = (reservation: HeldReservation | undefined): boolean =>
  reservation?.status === ReservationStatus.Active || isReservationQueued(reservation);

/** How long the EVSE is still kept; 0 before that begins. */
export const getReservationSeconds = (reservation: HeldReservation | undefined): number =>
  getRemainingSeconds(reservation?.reservedAt, reservation?.periodMinutes);

import { type ActiveReservation, ReservationStatus } from '@/backend_client';
import { getRemainingSeconds } from '@/shared/formatting/getRemainingSeconds';

/** The user's last reservation; empty when they have never reserved. */
export type HeldReservation = Partial<ActiveReservation>;

export const isReservationQueued = (reservation: HeldReservation | undefined): boolean =>
  reservation?.status === ReservationStatus.Queued;

/** A place in the queue for an EVSE counts as a reservation. */
export const hasActiveReservation = (reservation: HeldReservation | undefined): boolean =>
  reservation?.status === ReservationStatus.Active || isReservationQueued(reservation);

/** How long the EVSE is still reserved; 0 while the user is in the queue. */
export const getReservationSeconds = (reservation: HeldReservation | undefined): number =>
  getRemainingSeconds(reservation?.reservedAt, reservation?.periodMinutes);

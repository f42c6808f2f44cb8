/*
 * Pairs an active reservation with the id of its user.
 */
import type { ActiveReservation } from '@/backend_client';

export interface Reservation {
  record: ActiveReservation;
  userId: number;
}

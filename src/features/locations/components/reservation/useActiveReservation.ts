import { useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { useGetActiveReservationQuery } from '../../data/reservations/ReservationEndpoints';

/** The user's last reservation, whether it still holds or not. */
export const useActiveReservation = () =>
  useGetActiveReservationQuery(undefined, { skip: !useAppSelector(selectIsAuthenticated) }).currentData;

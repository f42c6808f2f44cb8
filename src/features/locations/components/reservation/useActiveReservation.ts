import { useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data';
import { useGetActiveReservationQuery } from '@/features/map/data';

/** The user's last reservation, whether it still holds or not. */
export const useActiveReservation = () =>
  useGetActiveReservationQuery(undefined, { skip: !useAppSelector(selectIsAuthenticated) }).currentData;

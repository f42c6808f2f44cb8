import { useAppSelector } from '@/app/state/hooks';
import type { EvseId, LocationId } from '@/backend_client';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { useGetFavoritesQuery } from '../../data/favourites/FavoritesEndpoints';

/** Whether the location or, with `evseId`, that EVSE is a favourite. */
export const useIsFavorite = ({ locationId, evseId }: { locationId: LocationId; evseId?: EvseId }): boolean => {
  const { currentData } = useGetFavoritesQuery(undefined, { skip: !useAppSelector(selectIsAuthenticated) });
  const entry = currentData?.find(({ id }) => id === locationId);
  return Boolean(evseId === undefined ? entry?.isFavorite : entry?.evseIds?.includes(evseId));
};

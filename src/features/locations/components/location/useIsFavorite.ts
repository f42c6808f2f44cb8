import { useAppSelector } from '@/app/state/hooks';
import type { EvseId, LocationId } from '@/backend_client';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { useGetFavoritesQuery } from '../../data/favourites/FavoritesEndpoints';

/** Of the location itself or, with `evseId`, of that EVSE. */
export const useIsFavorite = ({ locationId, evseId }: { locationId: LocationId; evseId?: EvseId }): boolean => {
  const { currentData } = useGetFavoritesQuery(undefined, { skip: !useAppSelector(selectIsAuthenticated) });
  const entry = currentData?.find(({ id }) => id === locationId);
  return Boolean(evseId === undefined ? entry?.isFavorite : entry?.evseIds?.includes(evseId));
};

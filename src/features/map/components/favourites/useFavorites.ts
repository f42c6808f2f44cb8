import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import type { LocationId } from '@/backend_client';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useGetFavoritesQuery } from '@/features/locations/data/favourites/FavoritesEndpoints';
import { FavoritesService } from '@/features/locations/data/favourites/FavoritesService';
import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { locationsRequest } from '@/features/locations/data/record/locationDetails';
import { selectLocations } from '@/features/locations/data/record/locationsSlice';

const PAGE_SIZE = 15;

/** The user's favourites up to a page. The backend gives the whole list at once; details are read page by page. */
export const useFavorites = (page: number) => {
  const dispatch = useAppDispatch();
  const list = useGetFavoritesQuery(undefined, { skip: !useAppSelector(selectIsAuthenticated) });
  const locations = useAppSelector(selectLocations);
  const entries = list.currentData ?? [];
  const shown = entries.slice(0, page * PAGE_SIZE);

  // Each location is asked for once: the backend may have no details of it.
  const [answered, setAnswered] = useState<readonly LocationId[]>([]);
  const [failed, setFailed] = useState<string>();
  const unread = FavoritesService.getLocationIdsPayload(shown, locations).filter((id) => !answered.includes(id));
  const missing = unread.join();
  const hasFailed = missing === failed;
  const isReading = missing !== '' && !hasFailed;
  useEffect(() => {
    if (!isReading) return;
    const ids = missing.split(',').map(Number);
    dispatch(fetchLocations(locationsRequest(ids)))
      .unwrap()
      .then(
        () => setAnswered((before) => [...before, ...ids]),
        () => setFailed(missing),
      );
  }, [dispatch, isReading, missing]);

  const favorites = FavoritesService.buildFavoritesList(shown, locations, unread);
  const isFetching = list.isFetching || isReading;
  return {
    favorites,
    isFetching,
    isLoading: isFetching && favorites.length === 0,
    // If the list can't be read again, such as after a removal without a network, the known one stays.
    isError: (list.isError && !list.currentData) || hasFailed,
    hasNextPage: shown.length < entries.length,
    hasGaps: favorites.length < shown.length,
    refetch: () => {
      setFailed(undefined);
      void list.refetch();
    },
  };
};

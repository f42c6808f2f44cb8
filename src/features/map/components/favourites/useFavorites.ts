import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import type { EvseId, LocationDetails, LocationId } from '@/backend_client';
import { selectIsAuthenticated } from '@/features/auth/data';

import { fetchLocations, locationsRequest, selectLocations, useGetFavoritesQuery } from '../../data';

const PAGE_SIZE = 15;

export interface FavoriteLocation {
  location: LocationDetails;
  evseIds: readonly EvseId[];
}

/** The user's favourites up to a page; the list comes whole, their details page by page. */
export const useFavorites = (page: number) => {
  const dispatch = useAppDispatch();
  const list = useGetFavoritesQuery(undefined, { skip: !useAppSelector(selectIsAuthenticated) });
  const locations = useAppSelector(selectLocations);
  const entries = list.currentData ?? [];
  const shown = entries.slice(0, page * PAGE_SIZE);

  // What was asked for and answered stays out, even where the answer didn't have it.
  const [answered, setAnswered] = useState<readonly LocationId[]>([]);
  const [hasFailed, setHasFailed] = useState(false);
  const missing = shown
    .map(({ id }) => id)
    .filter((id) => !locations?.[id] && !answered.includes(id))
    .join();
  const isReading = missing !== '' && !hasFailed;
  useEffect(() => {
    if (!isReading) return;
    const ids = missing.split(',').map(Number);
    dispatch(fetchLocations(locationsRequest(ids)))
      .unwrap()
      .then(
        () => setAnswered((before) => [...before, ...ids]),
        () => setHasFailed(true),
      );
  }, [dispatch, isReading, missing]);

  const favorites = shown.flatMap(({ id, evseIds }): FavoriteLocation[] => {
    const location = locations?.[id];
    return location ? [{ location, evseIds }] : [];
  });
  const isFetching = list.isFetching || isReading;
  return {
    favorites,
    isFetching,
    isLoading: isFetching && favorites.length === 0,
    isError: list.isError || hasFailed,
    hasNextPage: shown.length < entries.length,
    refetch: () => {
      setHasFailed(false);
      void list.refetch();
    },
  };
};

import { useMemo } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import type { LocationsRequest, MapFilterValues } from '@/backend_client';
import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { fetchPins } from '../../data/loaders/fetchPins';
import type { MapBoundaries } from '../../data/pins/MapArea';

/** Reads pins as the operator wants them, and locations' details; each fails when its request does. */
export const useLocations = () => {
  const dispatch = useAppDispatch();
  const { isPinsAvailabilityEnabled: availability, pinsLimit: limit } = useSettings().features?.pins ?? {};
  return useMemo(
    () => ({
      fetchPins: async (mapBoundaries: MapBoundaries, mapFilters: MapFilterValues) => {
        const request = { mapBoundaries, mapFilters, isPinsAvailabilityEnabled: availability ?? undefined, limit };
        return (await dispatch(fetchPins(request)).unwrap()) ?? [];
      },
      /** Gives the first of them. */
      fetchLocationsByIds: async (request: LocationsRequest) =>
        (await dispatch(fetchLocations(request)).unwrap()).locations?.[0],
    }),
    [dispatch, availability, limit],
  );
};

import { useMemo } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import type { LocationsRequest, MapFilterValues } from '@/backend_client';
import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { fetchPins } from '../../data/loaders/fetchPins';
import type { MapBoundaries } from '../../data/pins/MapArea';

/** Reads pins, by the operator's settings, and locations' details. Both reject when the request fails. */
export const useLocations = () => {
  const dispatch = useAppDispatch();
  const { isPinsAvailabilityEnabled: availability, pinsLimit: limit } = useSettings().features?.pins ?? {};
  return useMemo(
    () => ({
      fetchPins: async (mapBoundaries: MapBoundaries, mapFilters: MapFilterValues) => {
        const request = { mapBoundaries, mapFilters, isPinsAvailabilityEnabled: availability ?? undefined, limit };
        return (await dispatch(fetchPins(request)).unwrap()) ?? [];
      },
      /** Resolves with the first of the locations. */
      fetchLocationsByIds: async (request: LocationsRequest) =>
        (await dispatch(fetchLocations(request)).unwrap()).locations[0],
    }),
    [dispatch, availability, limit],
  );
};

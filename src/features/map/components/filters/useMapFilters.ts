import { useAppStore } from '@/app/state/hooks';
import type { MapFilterValues } from '@/backend_client';

import { resetMapFilters, selectMapBoundaries, setMapFilters } from '../../data/publicChargingSlice';
import { useLocations } from '../map/useLocations';

/** Filters count once the map shows what they let through: both fail, and change nothing, when its pins don't come. */
export const useMapFilters = () => {
  const store = useAppStore();
  const { fetchPins } = useLocations();
  const showPinsOf = async (filters: MapFilterValues) => {
    const boundaries = selectMapBoundaries(store.getState());
    if (boundaries) await fetchPins(boundaries, filters);
  };
  return {
    updateFilters: (filters: MapFilterValues) => showPinsOf(filters).then(() => store.dispatch(setMapFilters(filters))),
    resetFilters: () => showPinsOf({}).then(() => store.dispatch(resetMapFilters())),
  };
};

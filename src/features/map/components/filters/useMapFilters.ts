import { useAppStore } from '@/app/state/hooks';
import type { MapFilterValues } from '@/backend_client';

import { resetMapFilters, selectMapBoundaries, setMapFilters } from '../../data/publicChargingSlice';
import { useLocations } from '../map/useLocations';

/** New filters take effect once their pins are read. If that fails, the old ones stay and the promise rejects. */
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

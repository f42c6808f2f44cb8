import { useAppStore } from '@/app/state/hooks';
import type { LocationId } from '@/backend_client';
import { isLocationStale, locationsRequest } from '@/features/locations/data/record/locationDetails';
import { selectLocations } from '@/features/locations/data/record/locationsSlice';

import { useLocations } from './useLocations';

/** Sees to it that a pressed pin's details are held and fresh; false when they don't come. */
export const useFreshDetails = () => {
  const store = useAppStore();
  const { fetchLocationsByIds } = useLocations();
  return async (id: LocationId): Promise<boolean> => {
    const held = selectLocations(store.getState())?.[id];
    if (held && !isLocationStale(held)) return true;
    return (await fetchLocationsByIds(locationsRequest([id])).catch(() => undefined)) !== undefined;
  };
};

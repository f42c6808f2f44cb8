import { useState } from 'react';

import { useAppStore } from '@/app/state/hooks';
import type { LocationId } from '@/backend_client';
import { isLocationStale, locationsRequest } from '@/features/locations/data/record/locationDetails';
import { selectLocations } from '@/features/locations/data/record/locationsSlice';

import { useLocations } from './useLocations';

/** `hasFreshDetails` reads a pressed pin's details unless fresh ones are known; false when that fails. */
export const useFreshDetails = () => {
  const store = useAppStore();
  const { fetchLocationsByIds } = useLocations();
  const [requests, setRequests] = useState(0);
  const hasFreshDetails = async (id: LocationId): Promise<boolean> => {
    const held = selectLocations(store.getState())?.[id];
    if (held && !isLocationStale(held)) return true;
    setRequests((count) => count + 1);
    const answer = await fetchLocationsByIds(locationsRequest([id])).catch(() => undefined);
    setRequests((count) => count - 1);
    return answer !== undefined;
  };
  return { hasFreshDetails, isReading: requests > 0 };
};

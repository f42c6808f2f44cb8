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
  /** The pin that was pressed last: nobody waits for another one's details any more. */
  const [awaited, setAwaited] = useState<LocationId>();
  const hasFreshDetails = async (id: LocationId): Promise<boolean> => {
    const held = selectLocations(store.getState())?.[id];
    const isKnown = held && !isLocationStale(held);
    setAwaited(isKnown ? undefined : id);
    if (isKnown) return true;
    const answer = await fetchLocationsByIds(locationsRequest([id])).catch(() => undefined);
    setAwaited((latest) => (latest === id ? undefined : latest));
    return answer !== undefined;
  };
  return { hasFreshDetails, isReading: awaited !== undefined };
};

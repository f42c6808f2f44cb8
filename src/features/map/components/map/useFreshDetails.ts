import { useRef } from 'react';

import { useAppStore } from '@/app/state/hooks';
import type { LocationId } from '@/backend_client';

import { isLocationStale, locationsRequest, selectLocations } from '../../data';
import { useLocations } from './useLocations';

/** Sees to it that a pressed pin's details are held and fresh. False when they aren't, or a later press has come. */
export const useFreshDetails = () => {
  const store = useAppStore();
  const { fetchLocationsByIds } = useLocations();
  const presses = useRef(0);
  return async (id: LocationId): Promise<boolean> => {
    const press = (presses.current += 1);
    const held = selectLocations(store.getState())?.[id];
    if (held && !isLocationStale(held)) return true;
    const read = await fetchLocationsByIds(locationsRequest([id])).catch(() => undefined);
    return read !== undefined && press === presses.current;
  };
};

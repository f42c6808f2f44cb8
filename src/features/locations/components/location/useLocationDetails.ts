import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import type { LocationId } from '@/backend_client';

import { fetchLocations } from '../../data/record/fetchLocations';
import { getLocationDetailsForPin, locationsRequest } from '../../data/record/locationDetails';
import { selectLocations } from '../../data/record/locationsSlice';

/** A location's details, read unless the store has them. `fetchLocation` tries again after a failure. */
export const useLocationDetails = (id: LocationId | null | undefined) => {
  const dispatch = useAppDispatch();
  const locationDetails = useAppSelector((state) => getLocationDetailsForPin(id, selectLocations(state)));
  const [tries, setTries] = useState(0);
  const [failedRead, setFailedRead] = useState<string>();
  const read = id && !locationDetails ? `${id}/${tries}` : undefined;

  useEffect(() => {
    if (!id || !read) return;
    let isWanted = true;
    // An answer without the location counts as a failure too: else the screen would wait for ever.
    void dispatch(fetchLocations(locationsRequest([id]))).then(() => isWanted && setFailedRead(read));
    return () => {
      isWanted = false;
      setFailedRead(undefined);
    };
  }, [dispatch, id, read]);

  const hasLocationError = read !== undefined && failedRead === read;
  return {
    locationDetails,
    isLoadingLocationDetails: read !== undefined && !hasLocationError,
    hasLocationError,
    fetchLocation: () => setTries(tries + 1),
  };
};

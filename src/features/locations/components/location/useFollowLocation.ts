import { useEffect, useRef } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import type { LocationDetails } from '@/backend_client';

import { fetchLocations } from '../../data/record/fetchLocations';
import { locationsRequest } from '../../data/record/locationDetails';

/** A change only marks a location that has no pin on the map. While it is on screen, this hook reads it again. */
export const useFollowLocation = (location: LocationDetails | undefined): void => {
  const dispatch = useAppDispatch();
  const oneAtATime = useOneAtATime();
  const isDue = useRef(false);
  const id = location?.id;
  const changedAt = location?.lastLocationChangedSocketTimestamp;

  useEffect(() => {
    if (!id || !changedAt) return;
    isDue.current = true;
    // One read after the other, so that no late answer brings back an older state.
    void oneAtATime(async () => {
      while (isDue.current) {
        isDue.current = false;
        await dispatch(fetchLocations(locationsRequest([id])));
      }
    });
  }, [dispatch, oneAtATime, id, changedAt]);
};

import { useEffect, useRef } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { fetchLocations, locationsRequest } from '@/features/map/data';
import type { useLocationDetails } from '@/features/locations/components/location/useLocationDetails';

/** A location that was scanned may have no pin on the map, and is then only marked when it changes: reads it again. */
export const useFollowLocation = (location: ReturnType<typeof useLocationDetails>['locationDetails']): void => {
  const dispatch = useAppDispatch();
  const oneAtATime = useOneAtATime();
  const isDue = useRef(false);
  const id = location?.id;
  const changedAt = location?.lastLocationChangedSocketTimestamp;

  useEffect(() => {
    if (!id || !changedAt) return;
    isDue.current = true;
    // One after the other, so that no late answer brings back what was before.
    void oneAtATime(async () => {
      while (isDue.current) {
        isDue.current = false;
        await dispatch(fetchLocations(locationsRequest([id])));
      }
    });
  }, [dispatch, oneAtATime, id, changedAt]);
};

import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { useTryAgain } from '@/app/state/useTryAgain';
import type { LocationId, OngoingSessionGroup } from '@/backend_client';
import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { locationsRequest } from '@/features/locations/data/record/locationDetails';
import { selectLocations } from '@/features/locations/data/record/locationsSlice';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

/** Reads those of the sessions' locations that aren't known yet, and tries again after a failure. */
export const useFetchLocationsForOngoingSessions = (groups: readonly OngoingSessionGroup[] | undefined) => {
  const dispatch = useAppDispatch();
  const locations = useAppSelector(selectLocations);
  const [lastRead, setLastRead] = useState({ missing: '', hasFailed: false });
  const ids = groups?.map(({ locationId }) => locationId) ?? [];
  // As a text, since each event brings a new list. A location that the backend doesn't know is asked for only once.
  const missing = ids.filter((id) => !locations?.[id]).join();

  const read = useStableCallback(async (wanted: readonly (LocationId | string)[]) => {
    const result = await dispatch(fetchLocations(locationsRequest(wanted)));
    const answered = fetchLocations.fulfilled.match(result) ? result.payload.locations : undefined;
    const left = missing.split(',').filter((id) => !answered?.some((location) => String(location.id) === id));
    setLastRead({ missing: left.join(), hasFailed: !answered });
  });
  const isDue = missing !== '' && missing !== lastRead.missing;
  useEffect(() => {
    if (isDue) void read(missing.split(','));
  }, [isDue, missing, read]);

  const readAll = () => {
    if (ids.length > 0) void read(ids);
  };
  useTryAgain({ failure: lastRead.hasFailed && lastRead, isDone: !lastRead.hasFailed }, readAll);
  return locations;
};

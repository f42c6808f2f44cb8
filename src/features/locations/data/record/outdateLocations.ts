import type { AppThunk } from '@/app/state/AppDispatch';
import type { LocationId } from '@/backend_client';

import { selectLocations, setLocations } from './locationsSlice';

/** Marks the details of one location, or of all, as out of date: whoever needs them next reads them again. */
export const outdateLocations =
  (only?: LocationId): AppThunk =>
  (dispatch, getState) => {
    const held = Object.values(selectLocations(getState()) ?? {}).filter(({ id }) => only === undefined || id === only);
    if (held.length === 0) return;
    const lastLocationChangedSocketTimestamp = new Date().toISOString();
    const outdated = held.map((details) => [details.id, { ...details, lastLocationChangedSocketTimestamp }]);
    dispatch(setLocations({ locations: Object.fromEntries(outdated) }));
  };

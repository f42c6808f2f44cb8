import type { AppThunk } from '@/app/state/AppDispatch';

import { fetchLocations } from './fetchLocations';
import { locationsRequest } from './locationDetails';
import { selectLocations } from './locationsSlice';
import { outdateLocations } from './outdateLocations';

/** Reads all known locations again. If that fails, each is read once it is needed. */
export const readLocationsAgain = (): AppThunk => (dispatch, getState) => {
  dispatch(outdateLocations());
  const ids = Object.keys(selectLocations(getState()) ?? {});
  if (ids.length > 0) void dispatch(fetchLocations(locationsRequest(ids)));
};

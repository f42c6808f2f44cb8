import type { AppThunk } from '@/app/state/AppDispatch';
import type { EvseDetails, EvseId, LocationId } from '@/backend_client';

import { getEvse } from './getEvse';
import { getLocationDetailsForPin } from './locationDetails';
import { selectLocations, setLocations } from './locationsSlice';

type EvseStatus = Pick<EvseDetails, 'isAvailable' | 'reservationId' | 'socPercent'>;

/** Puts an EVSE's announced status into its location's details, if the store has them. */
export const updateEvseStatus =
  (locationId: LocationId, evseId: EvseId, { isAvailable, reservationId, socPercent }: EvseStatus): AppThunk =>
  (dispatch, getState) => {
    const location = getLocationDetailsForPin(locationId, selectLocations(getState()));
    const found = getEvse(evseId, location?.zones);
    if (!location || !found) return;
    const zones = location.zones.map((zone) => ({
      ...zone,
      evses: zone.evses.map((evse) => (evse === found ? { ...evse, isAvailable, reservationId, socPercent } : evse)),
    }));
    dispatch(setLocations({ locations: { [locationId]: { ...location, zones } } }));
  };

/*
 * Reads the requested locations for the operator's country, splits the answer into locations and
 * tariffs, and stores both in one action. The answer itself is also the result, so a caller that
 * uses `unwrap()` needn't look into the store.
 */
import type { LocationsAnswer, LocationsRequest } from '@/backend_client';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';

import { mapToLocationsObj } from '../locations/mapToLocationsObj';
import { setLocations } from '../publicChargingSlice';
import { mapLoader } from './mapLoader';

/** The details of any number of locations, with their tariffs. */
export const fetchLocations = mapLoader(
  'fetchLocations',
  async (sdk, payload: LocationsRequest, { dispatch, getState }): Promise<LocationsAnswer> => {
    const operatorCountry = selectOperatorCountry(getState());
    const answer = await sdk.locations().createLocations({ payload, operatorCountry });
    const { locationsObj, tariffsObj } = mapToLocationsObj(answer);
    dispatch(setLocations({ locations: locationsObj, tariffs: tariffsObj }));
    return answer;
  },
);

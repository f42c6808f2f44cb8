import { storeLoader } from '@/app/cache/storeLoader';
import type { LocationsAnswer, LocationsRequest } from '@/backend_client';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';

import { setLocations } from './locationsSlice';
import { mapToLocationsObj } from './mapToLocationsObj';

/** The details of any number of locations, with their tariffs. */
export const fetchLocations = storeLoader(
  'fetchLocations',
  async (sdk, payload: LocationsRequest, { dispatch, getState }): Promise<LocationsAnswer> => {
    const operatorCountry = selectOperatorCountry(getState());
    const answer = await sdk.locations().createLocations({ payload, operatorCountry });
    const { locationsObj, tariffsObj } = mapToLocationsObj(answer);
    dispatch(setLocations({ locations: locationsObj, tariffs: tariffsObj }));
    return answer;
  },
);

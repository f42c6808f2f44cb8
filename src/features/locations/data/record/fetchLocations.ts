import { storeLoader } from '@/app/cache/storeLoader';
import type { LocationDetails, LocationsAnswer, LocationsRequest } from '@/backend_client';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';

import { isLocationStale } from './locationDetails';
import { selectLocations, setLocations } from './locationsSlice';
import { mapToLocationsObj } from './mapToLocationsObj';

let lastReading = 0;
/** Which reading brought each location and tariff: a whole map takes longer to read than one location. */
const heldFrom = new Map<string, number>();

/** Drops rows that a later reading has already brought. */
const latestOf = <Row>(kind: string, rows: Readonly<Record<number, Row>>, reading: number): Record<number, Row> =>
  Object.fromEntries(
    Object.entries(rows).filter(([id]) => {
      const key = `${kind}/${id}`;
      const isLatest = (heldFrom.get(key) ?? 0) <= reading;
      if (isLatest) heldFrom.set(key, reading);
      return isLatest;
    }),
  );

/** Keeps the mark "out of date" if a change was announced since the request: the answer may not contain it. */
const withLaterChange = (location: LocationDetails, held: LocationDetails | undefined): LocationDetails => {
  const { lastLocationChangedSocketTimestamp } = held ?? {};
  const marked = { ...location, lastLocationChangedSocketTimestamp };
  return isLocationStale(marked) ? marked : location;
};

/** The details of any number of locations, with their tariffs. */
export const fetchLocations = storeLoader(
  'fetchLocations',
  async (sdk, payload: LocationsRequest, { dispatch, getState }): Promise<LocationsAnswer> => {
    const reading = (lastReading += 1);
    const start = new Date();
    const operatorCountry = selectOperatorCountry(getState());
    const answer = await sdk.locations().createLocations({ payload, operatorCountry });
    const { locationsObj, tariffsObj } = mapToLocationsObj(answer, start);
    const held = selectLocations(getState());
    const locations = Object.values(latestOf('location', locationsObj, reading));
    dispatch(
      setLocations({
        locations: Object.fromEntries(locations.map((each) => [each.id, withLaterChange(each, held?.[each.id])])),
        tariffs: latestOf('tariff', tariffsObj, reading),
      }),
    );
    return answer;
  },
);

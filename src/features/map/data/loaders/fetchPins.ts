/*
 * Reads the pins of the visible area and hands them to the clusterer and the store together. An
 * area across the 180th meridian is asked for in two bands, whose answers are joined. Two counters
 * shared by all calls number the requests, so that a slow answer can't replace what a later
 * request has already shown.
 */
import { storeLoader } from '@/app/cache/storeLoader';
import type { MapFilterValues } from '@/backend_client';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';

import { ClustersService } from '../pins/ClustersService';
import { longitudeBands, type MapBoundaries } from '../pins/MapArea';
import { withAnnounced } from '../pins/loadedPins';
import type { PinFeature } from '../pins/PinFeature';
import { selectPins, setMapBoundaries, setPins } from '../publicChargingSlice';

interface PinsRequest {
  mapBoundaries: MapBoundaries;
  mapFilters: MapFilterValues;
  isPinsAvailabilityEnabled?: boolean;
  limit?: number;
}

/**
 * The number of the newest request. `lastShown` is that of the newest one whose answer reached the
 * map, so it never exceeds this.
 */
let lastAsked = 0;
let lastShown = 0;

/** Reads the pins of the visible map into the store; resolves with `undefined` when the answer has no list of pins. */
export const fetchPins = storeLoader(
  'fetchPins',
  async (
    sdk,
    { mapBoundaries, mapFilters, isPinsAvailabilityEnabled, limit }: PinsRequest,
    { dispatch, getState },
  ): Promise<PinFeature[] | undefined> => {
    const request = (lastAsked += 1);
    // Taken before the wait, so that `withAnnounced` can compare it with the pins held afterwards
    // and keep changes announced in between.
    const before = selectPins(getState());
    const { northEast, southWest } = mapBoundaries;
    const ask = ([minLongitude, maxLongitude]: [number, number]) =>
      sdk.locations().getPins({
        ...mapFilters,
        minLatitude: Math.min(northEast.latitude, southWest.latitude),
        maxLatitude: Math.max(northEast.latitude, southWest.latitude),
        minLongitude,
        maxLongitude,
        limit,
        withCurrentTypes: true,
        includeAvailability: isPinsAvailabilityEnabled,
        operatorCountry: selectOperatorCountry(getState()),
      });
    const answers = await Promise.all(longitudeBands(mapBoundaries).map(ask));
    // One band with a list is enough; the other then counts as empty. If no band has one, the map
    // and `lastShown` stay as they are.
    if (!answers.some((answer) => answer.pins)) return undefined;
    const answered = ClustersService.getLocationsAsGeoJsonFeatures(answers.flatMap((answer) => answer.pins ?? []));
    const pins = withAnnounced(answered, before, selectPins(getState()));
    // The answer to a later request is already on the map.
    if (request < lastShown) return pins;
    // If request 2 answers before request 1, this becomes 2, and 1 then returns its pins without
    // storing them. In the other order both are shown in turn.
    lastShown = request;
    // The clusterer is outside the store, so it is loaded first: whoever reacts to `setPins` finds
    // the new clusters.
    ClustersService.loadClusters(pins);
    dispatch(setPins(pins));
    dispatch(setMapBoundaries(mapBoundaries, mapFilters));
    return pins;
  },
);

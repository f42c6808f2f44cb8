import { storeLoader } from '@/app/cache/storeLoader';
import type { LocationId } from '@/backend_client';
import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { outdateLocations } from '@/features/locations/data/record/outdateLocations';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';

import { getLocationsAsGeoJsonFeatures } from '../pins/getLocationsAsGeoJsonFeatures';
import { findPin, hasPinIndexExist, replaceByPinId } from '../pins/loadedPins';
import { selectPinIndexes, selectPins, updatePins } from '../publicChargingSlice';
import { getPinById } from './getPinById';

/**
 * Runs when a location has changed. If it is on the map, its details and pin are read again. Else, or if that fails,
 * known details are marked as out of date.
 */
export const fetchPinLocation = storeLoader(
  'fetchPinLocation',
  async (sdk, id: LocationId, { dispatch, getState }): Promise<void> => {
    if (!hasPinIndexExist(id, selectPinIndexes(getState()))) {
      dispatch(outdateLocations(id));
      return;
    }
    const { locations } = await dispatch(fetchLocations({ locations: { [id]: '' } }))
      .unwrap()
      .catch((error: unknown) => {
        dispatch(outdateLocations(id));
        throw error;
      });
    if (!locations[0]) return;
    const operatorCountry = selectOperatorCountry(getState());
    const { pins } = await getPinById(sdk, { id: locations[0].id, operatorCountry });
    const [pin] = getLocationsAsGeoJsonFeatures(pins ?? []);
    // Imported late to keep the clusterer out of the app's start. The map has loaded it by now, as it holds this pin.
    const { ClustersService } = await import('../pins/ClustersService');
    const loaded = selectPins(getState());
    const before = findPin(loaded, id);
    if (!pin || !before) return;
    const changed = replaceByPinId(loaded, pin);
    // Only a pin that has moved changes the clusters, and making them anew is by far the slowest step.
    if (pin.properties.geo !== before.properties.geo) ClustersService.loadClusters(changed);
    dispatch(updatePins(changed));
  },
);

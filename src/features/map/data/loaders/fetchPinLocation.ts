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
 * After the backend has announced a change of a location. One on the map is read again, details and pin; details of
 * another, or that can't be read now, are marked as out of date.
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
    if (!locations?.[0]) return;
    const operatorCountry = selectOperatorCountry(getState());
    const { pins } = await getPinById(sdk, { id: locations[0].id, operatorCountry });
    const [pin] = getLocationsAsGeoJsonFeatures(pins ?? []);
    // The app starts without the clusterer; the map that holds this pin has brought it.
    const { ClustersService } = await import('../pins/ClustersService');
    const loaded = selectPins(getState());
    const before = findPin(loaded, id);
    if (!pin || !before) return;
    const changed = replaceByPinId(loaded, pin);
    // Clusters go by places alone, and making them anew is by far the dearest step.
    if (pin.properties.geo !== before.properties.geo) ClustersService.loadClusters(changed);
    dispatch(updatePins(changed));
  },
);

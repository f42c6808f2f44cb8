import { useEffect, useState } from 'react';

import { useAppStore } from '@/app/state/hooks';
import { locationsRequest } from '@/features/locations/data/record/locationDetails';
import { selectLocations } from '@/features/locations/data/record/locationsSlice';
import type { LocationsById } from '@/features/locations/data/record/mapToLocationsObj';

import { fetchCustomPinImagesFromClusters } from '../../data/loaders/fetchCustomPinImagesFromClusters';
import { type ClusterFeature, isCluster, type PinFeature } from '../../data/pins/PinFeature';
import { useLocations } from './useLocations';

type Features = readonly (PinFeature | ClusterFeature)[];

/** Details and pictures that the pins lack. Details that were read elsewhere came without pictures. */
const getPayloadFromClusters = (features: Features, held: LocationsById | undefined) => {
  const pins = features.flatMap((feature) => (isCluster(feature) ? [] : [feature.properties]));
  return {
    locationIds: pins.map(({ id }) => id).filter((id) => !held?.[id]),
    pinImageIds: pins.flatMap(({ pin_image_id }) => pin_image_id ?? []),
  };
};

/** Asks for each id only once: the backend may leave some out, and the app would ask for those without end. */
const askOnce = (before: Set<number>, ids: number[], ask: (ids: number[]) => Promise<unknown>) => {
  const fresh = [...new Set(ids)].filter((id) => !before.has(id));
  fresh.forEach((id) => before.add(id));
  if (fresh.length > 0) ask(fresh).catch(() => fresh.forEach((id) => before.delete(id)));
};

/** Reads the details and pictures of the pins in sight. */
export const useFetchVisiblePinLocations = (features: Features): void => {
  const store = useAppStore();
  const { fetchLocationsByIds } = useLocations();
  const [asked] = useState(() => ({ details: new Set<number>(), pictures: new Set<number>() }));

  useEffect(() => {
    const { locationIds, pinImageIds } = getPayloadFromClusters(features, selectLocations(store.getState()));
    askOnce(asked.details, locationIds, (ids) => fetchLocationsByIds(locationsRequest(ids)));
    askOnce(asked.pictures, pinImageIds, (ids) => store.dispatch(fetchCustomPinImagesFromClusters(ids)).unwrap());
  }, [asked, features, fetchLocationsByIds, store]);
};

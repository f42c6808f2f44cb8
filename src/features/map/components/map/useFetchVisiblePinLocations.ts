import { useEffect, useState } from 'react';

import { useAppStore } from '@/app/state/hooks';
import { useOnForeground } from '@/app/state/useOnForeground';

import {
  type ClusterFeature,
  fetchCustomPinImagesFromClusters,
  fetchLocations,
  isCluster,
  locationsRequest,
  type PinFeature,
  selectLocations,
} from '../../data';

/** Reads the details and pictures of the pins in sight, and all held details again when the app comes back. */
export const useFetchVisiblePinLocations = (features: readonly (PinFeature | ClusterFeature)[]): void => {
  const store = useAppStore();
  // Each is asked for once, so that one which the backend leaves out isn't asked for without end.
  const [asked] = useState(() => ({ details: new Set<number>(), pictures: new Set<number>() }));

  useEffect(() => {
    const askOnce = (before: Set<number>, ids: number[], ask: (ids: number[]) => Promise<unknown>) => {
      const fresh = [...new Set(ids)].filter((id) => !before.has(id));
      fresh.forEach((id) => before.add(id));
      if (fresh.length > 0) ask(fresh).catch(() => fresh.forEach((id) => before.delete(id)));
    };
    const pins = features.flatMap((feature) => (isCluster(feature) ? [] : [feature.properties]));
    const held = selectLocations(store.getState());
    askOnce(
      asked.details,
      pins.map(({ id }) => id).filter((id) => !held?.[id]),
      (ids) => store.dispatch(fetchLocations(locationsRequest(ids))).unwrap(),
    );
    askOnce(
      asked.pictures,
      pins.flatMap(({ pin_image_id }) => pin_image_id ?? []),
      (ids) => store.dispatch(fetchCustomPinImagesFromClusters(ids)).unwrap(),
    );
  }, [asked, features, store]);

  useOnForeground(() => {
    const ids = Object.keys(selectLocations(store.getState()) ?? {});
    if (ids.length > 0) void store.dispatch(fetchLocations(locationsRequest(ids)));
  });
};

import type { ClusterProperties, PointFeature } from 'supercluster';

import type { LocationId, Pin } from '@/backend_client';
import type { Position } from '@/platform/geolocation/types';

/** A location on the map. Its coordinates begin with the longitude. */
export type PinFeature = PointFeature<Pin>;

/** Several pins that would lie on top of each other. */
export type ClusterFeature = PointFeature<ClusterProperties>;

/** The index of each location's pin in the list of loaded pins. */
export type PinIndexes = ReadonlyMap<LocationId, number>;

export const isCluster = (feature: PinFeature | ClusterFeature): feature is ClusterFeature =>
  'cluster' in feature.properties;

export const positionOf = ({ geometry }: PinFeature | ClusterFeature): Position => {
  const [longitude = 0, latitude = 0] = geometry.coordinates;
  return { latitude, longitude };
};

import Supercluster, { type ClusterProperties } from 'supercluster';

import { userStay } from '@/app/state/userStay';
import type { Pin } from '@/backend_client';

import { getLocationsAsGeoJsonFeatures } from './getLocationsAsGeoJsonFeatures';
import { type MapRegion, withPositiveWidth } from './MapArea';
import type { ClusterFeature, PinFeature } from './PinFeature';

const MAX_ZOOM = 16;
/** At this zoom the clusterer groups no pins. */
const UNCLUSTERED_ZOOM = MAX_ZOOM + 1;

/** All loaded pins. `load` must have run, if only with an empty list, before anything is asked of the clusterer. */
export const clusterInstance = new Supercluster<Pin, ClusterProperties>({
  radius: 100,
  minZoom: 4,
  maxZoom: MAX_ZOOM,
}).load([]);

// Some locations are shown to some users only.
userStay.atEachEnd(() => clusterInstance.load([]));

/** A marker stays on screen for a moment after new pins were loaded. Asking about its old cluster then throws. */
const unlessGone = <Result>(ask: () => Result): Result | null => {
  try {
    return ask();
  } catch {
    return null;
  }
};

const zoomLevel = ({ longitudeDelta }: MapRegion, windowWidth: number): number =>
  Math.round(Math.log2(windowWidth / longitudeDelta));

export const ClustersService = {
  loadClusters: (pins: PinFeature[]): PinFeature[] => {
    clusterInstance.load(pins);
    return pins;
  },

  /** The zoom at which a cluster splits. */
  getClusterExpansion: (clusterId: number): number | null =>
    unlessGone(() => {
      // Throws if the cluster is gone, which `getClusterExpansionZoom` doesn't always do.
      clusterInstance.getChildren(clusterId);
      return clusterInstance.getClusterExpansionZoom(clusterId);
    }),

  getClusterPoints: (clusterId: number, limit: number, offset: number): PinFeature[] =>
    unlessGone(() => clusterInstance.getLeaves(clusterId, limit, offset)) ?? [],

  getLocationsAsGeoJsonFeatures,

  zoomLevel,

  /** What to draw in a region and, so that a small move shows no gaps, half a screen around it. */
  getClusteredLocations: (
    region: MapRegion | undefined,
    isGroupingEnabled: boolean,
    windowWidth: number,
  ): (PinFeature | ClusterFeature)[] => {
    if (!region) return [];
    const { latitude, longitude, latitudeDelta: height, longitudeDelta: width } = withPositiveWidth(region);
    return clusterInstance.getClusters(
      [longitude - width, latitude - height, longitude + width, latitude + height],
      isGroupingEnabled ? zoomLevel({ ...region, longitudeDelta: width }, windowWidth) : UNCLUSTERED_ZOOM,
    );
  },
};

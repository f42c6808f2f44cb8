/*
 * Checks how records become features, how these are grouped, and which zoom a region gives. The
 * service works on one clusterer for the whole module, so the same twelve pins are loaded before
 * each test, also because one test empties it.
 */
import { ClustersService } from './ClustersService';
import { isCluster } from './PinFeature';

/**
 * The methods can be taken off the object because none of them uses `this`.
 */
const { getLocationsAsGeoJsonFeatures, loadClusters, getClusteredLocations, zoomLevel } = ClustersService;
const { getClusterPoints, getClusterExpansion } = ClustersService;

const BERLIN = { latitude: 52.5, longitude: 13.4, latitudeDelta: 1, longitudeDelta: 1 };

/** Eleven pins around Berlin, one in Fiji. */
const records = [
  ...Array.from({ length: 11 }, (_, index) => ({ id: index + 1, geo: `52.5${index}, 13.4` })),
  { id: 99, geo: '-17.8,179.9' },
];

beforeEach(() => loadClusters(getLocationsAsGeoJsonFeatures(records)));

test('a pin stands where its text says, longitude first', () => {
  // Index 11 is the pin in Fiji. Its text has the latitude first, while GeoJSON wants the
  // longitude first.
  expect(getLocationsAsGeoJsonFeatures(records)[11]?.geometry.coordinates).toEqual([179.9, -17.8]);
});

// The last text has its numbers the wrong way round: 151.2 can't be a latitude.
test.each(['', '52.5', 'a,b', '151.2,-33.8'])('a pin at "%s" is left out', (geo) => {
  expect(getLocationsAsGeoJsonFeatures([{ id: 100, geo }, ...records])).toHaveLength(records.length);
});

// The zoom is the rounded log2 of 390 / degrees: about 0.12 for 360, 8.61 for 1 and 10.12 for
// 0.35.
test.each([
  [360, 0],
  [1, 9],
  [0.35, 10],
])('a phone that shows %d degrees is at zoom %d', (longitudeDelta, zoom) => {
  expect(zoomLevel({ ...BERLIN, longitudeDelta }, 390)).toBe(zoom);
});

test('pins that crowd become one cluster, with all of them in it', () => {
  // 390 / 20 gives zoom 4, the lowest at which the clusterer groups. Fiji lies outside the region.
  const [cluster, ...others] = getClusteredLocations({ ...BERLIN, longitudeDelta: 20 }, true, 390);
  if (!cluster || !isCluster(cluster)) throw new Error('No cluster');
  const { cluster_id: id, point_count } = cluster.properties;
  expect([point_count, others]).toEqual([11, []]);
  expect(getClusterPoints(id, 100, 0)).toHaveLength(11);
  // Nine of the eleven pins are skipped, so only two are left although three are asked for.
  expect(getClusterPoints(id, 3, 9)).toHaveLength(2);
  expect(getClusterExpansion(id)).toBeGreaterThan(4);

  // The id now belongs to no cluster. The clusterer throws on it, which the service turns into an
  // empty list and `null`.
  loadClusters([]);
  expect([getClusterPoints(id, 100, 0), getClusterExpansion(id)]).toEqual([[], null]);
});

test('without grouping every pin stands alone', () => {
  const shown = getClusteredLocations({ ...BERLIN, longitudeDelta: 20 }, false, 390);
  expect([shown.length, shown.some(isCluster)]).toEqual([11, false]);
});

test('a map across the 180th meridian shows what lies on it', () => {
  // A width of -340 means 20 degrees across the meridian. The search runs from -199 to -159, and
  // 179.9 is the same place as -180.1.
  const fiji = { latitude: -18, longitude: -179, latitudeDelta: 10, longitudeDelta: -340 };
  expect(getClusteredLocations(fiji, true, 390)).toMatchObject([{ properties: { id: 99 } }]);
});

test('a map that has not been laid out shows nothing', () => {
  expect(getClusteredLocations(undefined, true, 390)).toEqual([]);
});

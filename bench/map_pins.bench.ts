import Supercluster from 'supercluster';
import type { Pin } from '../src/backend_client';
import { ClustersService } from '../src/features/map/data/pins/ClustersService';
import type { Measurement } from './Measurement';
import { millisecondsOf, ratioInTurns } from './ratioInTurns';

const PINS = 50_000;
const MILLISECONDS_TO_ASK = 5;

/** Towns of very different sizes across a continent; each run has the same ones. */
const scatteredPins = (): Pin[] => {
  let seed = 1;
  const random = () => (seed = (seed * 16_807) % 2_147_483_647) / 2_147_483_647;
  const around = (middle: number) => middle + (random() - random()) * 0.3;
  const towns = Array.from({ length: 500 }, () => [36 + random() * 24, -9 + random() * 39] as const);
  return Array.from({ length: PINS }, (_, index) => {
    const [latitude, longitude] = towns[Math.floor(random() ** 3 * towns.length)] ?? [0, 0];
    const geo = `${around(latitude).toFixed(6)},${around(longitude).toFixed(6)}`;
    return { id: index * 20 + Math.floor(random() * 20), geo, av: '3,1,0', currentTypes: 3 };
  });
};

// Decoded from JSON, as the backend's pins are: texts that a program has pieced together are slower to read.
const pins = JSON.parse(JSON.stringify(scatteredPins())) as Pin[];
const loadPins = () => ClustersService.loadClusters(ClustersService.getLocationsAsGeoJsonFeatures(pins));

const loadRatio = (): Promise<number> => {
  const features = loadPins();
  const bare = new Supercluster({ radius: 100, minZoom: 4, maxZoom: 16 });
  return ratioInTurns(
    () => millisecondsOf(async () => loadPins()),
    () => millisecondsOf(async () => bare.load(features)),
    // Many rounds, as collecting garbage slows some of them.
    61,
  );
};

/** The slowest of the views through which a phone's map goes from a continent down to a street. */
const askingRatio = async (): Promise<number> => {
  const [town] = loadPins();
  const [longitude = 0, latitude = 0] = town?.geometry.coordinates ?? [];
  const views = Array.from({ length: 14 }, (_, step) => 40 / 2 ** step).map((width) =>
    ratioInTurns(
      () =>
        millisecondsOf(async () =>
          ClustersService.getClusteredLocations(
            { latitude, longitude, latitudeDelta: width * 1.5, longitudeDelta: width },
            true,
            390,
          ),
        ),
      async () => MILLISECONDS_TO_ASK,
      25,
    ),
  );
  return Math.max(...(await Promise.all(views)));
};

export const measurements: Measurement[] = [
  { name: '50,000 pins onto the map, against clustering alone', limit: 1.2, ratio: loadRatio },
  { name: 'asking for the visible clusters of 50,000 pins, against 5 ms', limit: 0.1, ratio: askingRatio },
];

/*
 * Serves one map style per colour set, at /map/light.json and /map/dark.json. The street lines and
 * shop points are computed once when the module loads, and both styles share them, so only the
 * colours differ. Coordinates are pairs of longitude and latitude, in the order that GeoJSON
 * demands.
 */
import type { FastifyInstance } from 'fastify';

const COLOURS = {
  light: { ground: '#eef0ec', street: '#ffffff', shop: '#d9b98a' },
  dark: { ground: '#212121', street: '#343434', shop: '#6b5a3e' },
};
const TOWNS = [
  { latitude: 52.51, longitude: 13.39 },
  { latitude: 51.45, longitude: -2.59 },
];
const BLOCKS = 40;
/**
 * In degrees. BLOCKS counts the blocks from a town's centre to each edge.
 */
const BLOCK = { height: 0.003, width: 0.005 };

/**
 * Each town gets 81 lines in either direction, numbered -40 to 40, and each line is just its two
 * end points. The slant comes from the quarter terms: at(4, 0) lies 0.02 degrees east of the
 * centre and 0.003 south.
 */
const streets = TOWNS.flatMap(({ latitude, longitude }) => {
  // The streets lie askew, so that the map doesn't look like a table.
  const at = (x: number, y: number) => [longitude + (x + y / 4) * BLOCK.width, latitude + (y - x / 4) * BLOCK.height];
  return Array.from({ length: 2 * BLOCKS + 1 }, (_, index) => index - BLOCKS).flatMap((line) => [
    [at(line, -BLOCKS), at(line, BLOCKS)],
    [at(-BLOCKS, line), at(BLOCKS, line)],
  ]);
});

/**
 * Points on a spiral: each turns 2.4 radians further, and the square root keeps the density even
 * instead of crowding the centre. Index 0 is the centre itself, and index 299 lies about 17 blocks
 * out.
 */
const shops = TOWNS.flatMap(({ latitude, longitude }) =>
  Array.from({ length: 300 }, (_, index) => [
    longitude + Math.cos(index * 2.4) * Math.sqrt(index) * BLOCK.width,
    latitude + Math.sin(index * 2.4) * Math.sqrt(index) * BLOCK.height,
  ]),
);

/** A sketch of streets for the browser's map, for when no map provider may be asked. */
export const addMapStyles = (server: FastifyInstance): void => {
  for (const [name, { ground, street, shop }] of Object.entries(COLOURS)) {
    server.get(`/map/${name}.json`, async () => ({
      version: 8,
      sources: {
        shops: { type: 'geojson', data: { type: 'MultiPoint', coordinates: shops } },
        streets: {
          type: 'geojson',
          attribution: 'Sketch map',
          data: { type: 'MultiLineString', coordinates: streets },
        },
      },
      layers: [
        { id: 'ground', type: 'background', paint: { 'background-color': ground } },
        {
          id: 'streets',
          type: 'line',
          source: 'streets',
          paint: {
            'line-color': street,
            'line-width': ['interpolate', ['exponential', 1.6], ['zoom'], 9, 0.5, 17, 18],
          },
        },
        {
          id: 'poi',
          type: 'circle',
          source: 'shops',
          minzoom: 12,
          paint: { 'circle-color': shop, 'circle-radius': 4 },
        },
      ],
    }));
  }
};

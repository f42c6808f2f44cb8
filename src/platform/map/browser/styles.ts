import type { FeatureCollection, MultiPolygon } from 'geojson';
import type { LayerSpecification, StyleSpecification } from 'maplibre-gl';
import { feature, mesh } from 'topojson-client';
import atlas from 'world-atlas/countries-110m.json';

import type { MapLook } from '../types';
import { mapColours } from './mapColours';
import { unbroken } from './unbroken';

type Topology = Parameters<typeof mesh>[0];
const world = atlas as unknown as Topology & {
  objects: Record<'land' | 'countries', NonNullable<Parameters<typeof mesh>[1]>>;
};

const LAND: MultiPolygon = {
  type: 'MultiPolygon',
  coordinates: (feature(world, world.objects.land) as FeatureCollection<MultiPolygon>).features
    .flatMap(({ geometry }) => geometry.coordinates)
    .map((rings) => rings.map(unbroken)),
};
const BORDERS = mesh(world, world.objects.countries, (one, other) => one !== other);

/** The layer of the sea, hidden until the land's shapes are there to lie upon it: the whole map would be sea. */
export const SEA = 'sea';

/** A style that needs no map provider. */
export const plainStyle = (isDark: boolean): StyleSpecification => {
  const { water, land, border } = mapColours(isDark);
  return {
    version: 8,
    sources: {
      land: { type: 'geojson', data: LAND },
      borders: { type: 'geojson', data: BORDERS },
    },
    layers: [
      { id: SEA, type: 'background', layout: { visibility: 'none' }, paint: { 'background-color': water } },
      { id: 'land', type: 'fill', source: 'land', paint: { 'fill-color': land } },
      { id: 'boundary', type: 'line', source: 'borders', paint: { 'line-color': border } },
    ],
  };
};

/** Finds the layers by their names in the common scheme of vector tiles. */
export const withLook = (style: StyleSpecification, { showsBusinesses, outline }: MapLook): StyleSpecification => {
  const isHidden = (layer: LayerSpecification) => {
    const kind = ('source-layer' in layer && layer['source-layer']) || layer.id;
    if (kind === 'poi') return !showsBusinesses || outline !== undefined;
    return outline !== undefined && (/^(boundary|\w+_name)$/.test(kind) || layer.id.includes('country'));
  };
  const layers = style.layers.filter((layer) => !isHidden(layer));
  if (!outline) return { ...style, layers };
  const coordinates = outline.map(({ latitude, longitude }) => [longitude, latitude]);
  return {
    ...style,
    sources: { ...style.sources, outline: { type: 'geojson', data: { type: 'LineString', coordinates } } },
    layers: [...layers, { id: 'outline', type: 'line', source: 'outline', paint: { 'line-color': 'gray' } }],
  };
};

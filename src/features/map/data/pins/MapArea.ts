import type { Position } from '@/platform/geolocation/types';
import type { MapRegion } from '@/platform/map/types';

export type { MapRegion };

/** The visible map, by two of its corners. Across the 180th meridian the western one has the larger longitude. */
export interface MapBoundaries {
  northEast: Position;
  southWest: Position;
}

const wrapped = (longitude: number) => (Math.abs(longitude) > 180 ? longitude - 360 * Math.sign(longitude) : longitude);

export const withPositiveWidth = (region: MapRegion): MapRegion =>
  region.longitudeDelta < 0 ? { ...region, longitudeDelta: region.longitudeDelta + 360 } : region;

export const boundariesOf = (region: MapRegion): MapBoundaries => {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = withPositiveWidth(region);
  const corner = (side: 1 | -1): Position => ({
    latitude: Math.max(-90, Math.min(90, latitude + (side * latitudeDelta) / 2)),
    longitude: longitudeDelta >= 360 ? side * 180 : wrapped(longitude + (side * longitudeDelta) / 2),
  });
  return { northEast: corner(1), southWest: corner(-1) };
};

/** The ranges of longitudes to ask the backend for: an area across the 180th meridian needs two. */
export const longitudeBands = ({ northEast, southWest }: MapBoundaries): [number, number][] =>
  southWest.longitude <= northEast.longitude
    ? [[southWest.longitude, northEast.longitude]]
    : [
        [southWest.longitude, 180],
        [-180, northEast.longitude],
      ];

export const isInRegion = ({ latitude, longitude }: Position, region: MapRegion): boolean =>
  Math.abs(latitude - region.latitude) <= region.latitudeDelta / 2 &&
  longitudeBands(boundariesOf(region)).some(([west, east]) => west <= longitude && longitude <= east);

export const zoomOnCoordinates = ({ latitude, longitude }: Position, zoom: number): MapRegion => {
  const delta = 360 / 2 ** zoom;
  return { latitude, longitude, latitudeDelta: delta, longitudeDelta: delta };
};

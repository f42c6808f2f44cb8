import type { Pin } from '@/backend_client';

import type { PinFeature } from './PinFeature';
import { readDecimal } from './readDecimal';

/** Leaves out records whose position can't be read. */
export const getLocationsAsGeoJsonFeatures = (records: readonly Pin[]): PinFeature[] => {
  const pins: PinFeature[] = [];
  for (const pin of records) {
    const geo = String(pin?.geo);
    const comma = geo.indexOf(',');
    const latitude = readDecimal(geo, 0, comma);
    const longitude = readDecimal(geo, comma + 1, geo.length);
    if (comma < 0 || !(Math.abs(latitude) <= 90 && Number.isFinite(longitude))) continue;
    pins.push({ type: 'Feature', properties: pin, geometry: { type: 'Point', coordinates: [longitude, latitude] } });
  }
  return pins;
};

import { DefaultUnitsEnum } from '@/backend_client';
import type { Position } from '@/platform/geolocation/types';

const EARTH_RADIUS_MILES = 3958.8;
const KILOMETRES_PER_MILE = 1.609344;
const UNITS = { metric: ' km', imperial: ' mi' };

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The distance along the earth's surface; in miles unless the units are metric. */
export const calculateDistance = (from: Position, to: Position, units: DefaultUnitsEnum | undefined): number => {
  const a =
    Math.sin(radians(to.latitude - from.latitude) / 2) ** 2 +
    Math.cos(radians(from.latitude)) *
      Math.cos(radians(to.latitude)) *
      Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  const miles = EARTH_RADIUS_MILES * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
  return units === DefaultUnitsEnum.Metric ? miles * KILOMETRES_PER_MILE : miles;
};

/** A distance as text. `formatNumber` is that of `useNumberFormatters`, which knows the operator's decimal sign. */
export const formatDistance = (
  distance: number,
  units: DefaultUnitsEnum | undefined,
  formatNumber: (value: number, digits: number) => string,
): string => `${formatNumber(distance, 1)}${(units && UNITS[units]) ?? ''}`;

/** Reads a location's position from a text like "52.5163,13.3777"; `undefined` when that can't be read. */
export const readPosition = (text: string | null | undefined): Position | undefined => {
  const [latitude = Number.NaN, longitude = Number.NaN] = String(text).split(',').map(Number.parseFloat);
  return Number.isFinite(latitude + longitude) ? { latitude, longitude } : undefined;
};

import type { LocationDetails, LocationId, LocationsRequest } from '@/backend_client';

import type { LocationsById } from './mapToLocationsObj';

export const getLocationDetailsForPin = (
  id: LocationId | null | undefined,
  locations: LocationsById | undefined,
): LocationDetails | undefined => (id ? locations?.[id] : undefined);

/** Whether the backend has announced a change since the location was read. */
export const isLocationStale = ({
  detailsCacheTimestamp,
  lastLocationChangedSocketTimestamp,
}: LocationDetails): boolean =>
  lastLocationChangedSocketTimestamp !== undefined &&
  new Date(lastLocationChangedSocketTimestamp) > new Date(detailsCacheTimestamp ?? 0);

export const locationsRequest = (ids: readonly (LocationId | string)[]): LocationsRequest => ({
  locations: Object.fromEntries(ids.map((id) => [id, ''])),
});

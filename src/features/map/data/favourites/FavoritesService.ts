import type { EvseId, FavoriteEntry, LocationDetails, LocationId } from '@/backend_client';

import type { LocationsById } from '../locations/mapToLocationsObj';

export interface FavoriteLocation {
  location: LocationDetails;
  evseIds: readonly EvseId[];
}

/** Joins the bare entries of the favourites with the details that are held. */
export const FavoritesService = {
  /** Those whose details have to be read. */
  getLocationIdsPayload: (entries: readonly FavoriteEntry[], held: LocationsById | undefined): LocationId[] =>
    entries.map(({ id }) => id).filter((id) => !held?.[id]),

  /** An entry shows once its details are there. */
  buildFavoritesList: (entries: readonly FavoriteEntry[], held: LocationsById | undefined): FavoriteLocation[] =>
    entries.flatMap(({ id, evseIds }) => {
      const location = held?.[id];
      return location ? [{ location, evseIds }] : [];
    }),
};

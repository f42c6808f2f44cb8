import type { EvseId, FavoriteEntry, LocationDetails, LocationId } from '@/backend_client';

import type { LocationsById } from '../record/mapToLocationsObj';

export interface FavoriteLocation {
  location: LocationDetails;
  evseIds: readonly EvseId[];
}

/** Joins the list of favourites, which has only ids, with the locations' details. */
export const FavoritesService = {
  /** The favourites whose details have to be read. */
  getLocationIdsPayload: (entries: readonly FavoriteEntry[], held: LocationsById | undefined): LocationId[] =>
    entries.map(({ id }) => id).filter((id) => !held?.[id]),

  /** A row shows only once all rows above it are read: coming later, they would move it away from under the finger. */
  buildFavoritesList: (
    entries: readonly FavoriteEntry[],
    held: LocationsById | undefined,
    unread: readonly LocationId[],
  ): FavoriteLocation[] => {
    const firstUnread = entries.findIndex(({ id }) => unread.includes(id));
    return (firstUnread < 0 ? entries : entries.slice(0, firstUnread)).flatMap(({ id, evseIds }) => {
      const location = held?.[id];
      return location ? [{ location, evseIds }] : [];
    });
  },
};

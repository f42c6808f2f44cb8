import type { EvseId, FavoriteEntry, LocationDetails, LocationId } from '@/backend_client';

import type { LocationsById } from '../record/mapToLocationsObj';

export interface FavoriteLocation {
  location: LocationDetails;
  evseIds: readonly EvseId[];
}

/** Joins the bare entries of the favourites with the details that are held. */
export const FavoritesService = {
  /** Those whose details have to be read. */
  getLocationIdsPayload: (entries: readonly FavoriteEntry[], held: LocationsById | undefined): LocationId[] =>
    entries.map(({ id }) => id).filter((id) => !held?.[id]),

  /** A row waits for those above it that are being read: coming later, they would push it from under the finger. */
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

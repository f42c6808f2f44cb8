import type { EvseId, FavoriteEntry, LocationId } from '@/backend_client';

/** A change of a location or, with `evseId`, of one of its EVSEs. */
export interface FavoriteChange {
  id: LocationId;
  evseId?: EvseId;
  isFavorite: boolean;
}

type Favorites = readonly FavoriteEntry[];

const entryOf = (favorites: Favorites, id: LocationId): FavoriteEntry =>
  favorites.find((entry) => entry.id === id) ?? { id, evseIds: [], isFavorite: false };

const placeOf = (favorites: Favorites, id: LocationId): number => favorites.findIndex((entry) => entry.id === id);

/** Puts the entry into its place, or drops it when neither the location nor any of its EVSEs is a favourite. */
const put = (favorites: Favorites, entry: FavoriteEntry, place: number): FavoriteEntry[] => {
  const others = favorites.filter(({ id }) => id !== entry.id);
  if (!entry.isFavorite && entry.evseIds.length === 0) return others;
  return [...others.slice(0, place), entry, ...others.slice(place)];
};

/** New favourites come first. With a location go its EVSEs. */
export const changeFavorites = (favorites: Favorites, { id, evseId, isFavorite }: FavoriteChange): FavoriteEntry[] => {
  const entry = entryOf(favorites, id);
  const place = isFavorite ? 0 : placeOf(favorites, id);
  if (evseId === undefined) {
    return put(favorites, { id, isFavorite, evseIds: isFavorite ? entry.evseIds : [] }, place);
  }
  const others = entry.evseIds.filter((each) => each !== evseId);
  const isListed = others.length < entry.evseIds.length;
  const withEvse = isListed ? entry.evseIds : [evseId, ...others];
  return put(favorites, { ...entry, evseIds: isFavorite ? withEvse : others }, place);
};

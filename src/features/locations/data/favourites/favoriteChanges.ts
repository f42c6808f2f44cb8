import type { EvseId, FavoriteEntry, LocationId } from '@/backend_client';

/** Of a location or, with `evseId`, of one of its EVSEs. */
export interface FavoriteChange {
  id: LocationId;
  evseId?: EvseId;
  isFavorite: boolean;
}

type Favorites = readonly FavoriteEntry[];

const entryOf = (favorites: Favorites, id: LocationId): FavoriteEntry =>
  favorites.find((entry) => entry.id === id) ?? { id, evseIds: [], isFavorite: false };

const placeOf = (favorites: Favorites, id: LocationId): number => favorites.findIndex((entry) => entry.id === id);

/** An entry of which nothing is a favourite any more goes. */
const put = (favorites: Favorites, entry: FavoriteEntry, place: number): FavoriteEntry[] => {
  const others = favorites.filter(({ id }) => id !== entry.id);
  if (!entry.isFavorite && entry.evseIds.length === 0) return others;
  return [...others.slice(0, place), entry, ...others.slice(place)];
};

/** What is added comes first. A location takes its EVSEs along when it goes. */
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

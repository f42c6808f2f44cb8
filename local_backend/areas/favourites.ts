import type { EvseId, FavoriteEntry, LocationId } from '@/backend_client';
import { forUser, type Answers } from '../http/Answers';
import { findEvse, found } from '../world/find';
import type { User } from '../world/User';

/** Newest first. An entry goes when neither its place nor any of its chargers is a favourite. */
const change = (user: User, id: LocationId, edit: (entry: FavoriteEntry) => void): void => {
  const entry = user.favourites.find((each) => each.id === id) ?? { id, evseIds: [], isFavorite: false };
  edit(entry);
  const others = user.favourites.filter((each) => each.id !== id);
  user.favourites = entry.isFavorite || entry.evseIds.length > 0 ? [entry, ...others] : others;
};

const changeEvses = (user: User, locationId: LocationId, evseId: EvseId, isFavourite: boolean): void =>
  change(user, locationId, (entry) => {
    const others = entry.evseIds.filter((id) => id !== evseId);
    entry.evseIds = isFavourite ? [...others, evseId] : others;
  });

export const favouritesArea = {
  getProfileFavorite: forUser(({ user }) => ({ locations: user.favourites })),
  getProfileFavorites: forUser(({ user }) => ({ locations: user.favourites })),

  createProfileFavoriteWithLocationId: forUser(({ path, user }, { world }) => {
    const { details } = found(world.places.get(Number(path['location_id'])));
    change(user, details.id, (entry) => (entry.isFavorite = true));
  }),
  deleteProfileFavorite: forUser(({ path, user }) => {
    user.favourites = user.favourites.filter(({ id }) => id !== Number(path['location_id']));
  }),

  createProfileFavoriteEvseWithEvseId: forUser(({ path, user }, { world }) => {
    const { place, evse } = found(findEvse(world, path['evse_id'] ?? ''));
    changeEvses(user, place.details.id, evse.id, true);
  }),
  deleteProfileFavoriteEvse: forUser(({ path, user }, { world }) => {
    const { place, evse } = found(findEvse(world, path['evse_id'] ?? ''));
    changeEvses(user, place.details.id, evse.id, false);
  }),
} satisfies Partial<Answers>;

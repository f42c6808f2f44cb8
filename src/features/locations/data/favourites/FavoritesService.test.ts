import type { FavoriteEntry, LocationDetails } from '@/backend_client';

import { FavoritesService } from './FavoritesService';

const entries: FavoriteEntry[] = [1, 2, 3].map((id) => ({ id, evseIds: [], isFavorite: true }));
const held = { 1: { id: 1 } as LocationDetails, 3: { id: 3 } as LocationDetails };

test.each([
  ['a row waits for the one above it', [2], [1]],
  ['a location that is no more keeps no row waiting', [], [1, 3]],
])('%s', (_, unread, shown) => {
  expect(FavoritesService.buildFavoritesList(entries, held, unread).map(({ location }) => location.id)).toEqual(shown);
});

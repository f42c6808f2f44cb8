import { api } from '@/app/cache/api';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { tryFaults } from '../../../../../test/tryFaults';
import { FavoritesEndpoints } from './FavoritesEndpoints';

const { getFavorites, addFavoriteLocation } = FavoritesEndpoints.endpoints;
const LOCATION = 1001;

let app: TestApp;

beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  app.store.dispatch(api.util.resetApiState());
  await app.holdToken('ben@charge.demo');
});
afterAll(() => app.close());

tryFaults('making a location a favourite', () => app, {
  request: { verb: 'POST', path: '/app/profile/favorite/{id}' },
  isRetried: true,
  prepare: () => app.store.dispatch(getFavorites.initiate()),
  press: () => app.store.dispatch(addFavoriteLocation.initiate(LOCATION)),
  isSaidDone: () => getFavorites.select()(app.store.getState()).data?.[0]?.id === LOCATION,
  timesDone: async () => (await app.sdk.profile().getProfileFavorites({})).locations.length,
});

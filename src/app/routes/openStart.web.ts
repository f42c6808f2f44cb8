import type { NavigationState, PartialState } from '@react-navigation/core';

import { navigateTo, shownTree } from './navigateTo';
import type { AppRoutes } from './RouteParameters';

type Place = AppRoutes['StartChargingSession'];

const isOpen = (place: Place, tree?: NavigationState | PartialState<NavigationState>): boolean =>
  tree?.routes.some(
    ({ name, params, state }) =>
      (name === 'StartChargingSession' && (params as Place | undefined)?.evseId === place.evseId) ||
      isOpen(place, state),
  ) ?? false;

/** In two steps: else the page would take the map's place in the browser's history, and Back would leave the app. */
export const openStart = (place: Place): void => {
  // The map would close the charger's own page, with what that has yet to tell.
  if (!isOpen(place, shownTree.getRootState())) navigateTo('PublicCharging');
  setTimeout(() => navigateTo('StartChargingSession', place));
};

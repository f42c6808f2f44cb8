import { navigateTo } from './navigateTo';
import type { AppRoutes } from './RouteParameters';

/** Opens a charger's start page, with the map below it. */
export const openStart = (place: AppRoutes['StartChargingSession']): void => navigateTo('StartChargingSession', place);

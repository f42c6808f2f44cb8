/*
 * Gathers what the map's data offers to the rest of the app, and names the reducer under its key.
 * Neither `fetchPins` nor `ClustersService` is among the exports: `fetchPins` imports the
 * clusterer directly, so exporting either would load it with this index, which the late import in
 * `fetchPinLocation` is there to avoid.
 */
import { publicChargingReducer } from './publicChargingSlice';

export const reducers = { publicCharging: publicChargingReducer };

export * from './favourites/FavoritesEndpoints';
export * from './favourites/FavoritesService';
export { fetchCustomPinImagesFromClusters } from './loaders/fetchCustomPinImagesFromClusters';
export { fetchLocations } from './loaders/fetchLocations';
export { fetchPinLocation } from './loaders/fetchPinLocation';
export { hasAnyFilterEnabled } from './hasAnyFilterEnabled';
export { isNotEmpty } from './isNotEmpty';
export { getEvse } from './locations/getEvse';
export * from './locations/locationDetails';
export * from './locations/LocationEndpoints';
export * from './locations/mapToLocationsObj';
export { outdateLocations } from './locations/outdateLocations';
export { updateEvseStatus } from './locations/updateEvseStatus';
export * from './pins/loadedPins';
export * from './pins/MapArea';
export * from './pins/PinFeature';
export * from './publicChargingSlice';
export * from './reservations/ReservationEndpoints';
export * from './reservations/reservationRules';

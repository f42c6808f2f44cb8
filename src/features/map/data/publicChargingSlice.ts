import { createAction, createReducer } from '@reduxjs/toolkit';

import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import type { Address, LocationDetails, MapFilterValues } from '@/backend_client';

import { MapFiltersStorage } from './MapFiltersStorage';
import { pinIndexesOf } from './pins/loadedPins';
import type { MapBoundaries } from './pins/MapArea';
import type { PinFeature } from './pins/PinFeature';

/** A favourite that its user wants to see on the map, until the map has shown it. */
interface FavoritePinLocation {
  pin: PinFeature;
  locationDetails: LocationDetails;
}

type CustomPinImages = Readonly<Record<number, Address>>;

export interface PublicChargingState {
  mapFilters: MapFilterValues;
  /** The pins of the last answer. */
  pins: PinFeature[];
  /** The area for which `pins` were read. */
  mapBoundaries: MapBoundaries | null;
  /** The filters with which `pins` were read. */
  pinFilters?: MapFilterValues;
  customPinImages: CustomPinImages;
  drawers: { rightDrawerOpen: boolean };
  selectedFavoritePinLocation?: FavoritePinLocation;
}

declare module '@/app/state/RootState' {
  interface RootState {
    publicCharging: PublicChargingState;
  }
}

export const setPins = createAction<PinFeature[]>('setPins');
/** Sets a list with the same locations in the same order, after one pin has changed. */
export const updatePins = createAction<PinFeature[]>('updatePins');
export const setMapBoundaries = createAction(
  'setMapBoundaries',
  (payload: MapBoundaries, filters: MapFilterValues) => ({
    payload,
    meta: { filters },
  }),
);
export const setFavoriteLocation = createAction<FavoritePinLocation>('setFavoriteLocation');
export const removeSelectedFavoriteLocation = createAction('removeSelectedFavoriteLocation');
export const setCustomPinImages = createAction<CustomPinImages>('setCustomPinImages');
const mapFiltersChanged = createAction<MapFilterValues>('setMapFilters');

/** Sets the filters in the store and on the device. */
export const setMapFilters =
  (filters: MapFilterValues): AppThunk =>
  (dispatch) => {
    MapFiltersStorage.setMapFilters(filters);
    dispatch(mapFiltersChanged(filters));
  };

export const resetMapFilters = (): AppThunk => (dispatch) => {
  MapFiltersStorage.deleteMapFilters();
  dispatch(mapFiltersChanged({}));
};

const initialState = (): PublicChargingState => ({
  mapFilters: MapFiltersStorage.getMapFilters() ?? {},
  pins: [],
  mapBoundaries: null,
  customPinImages: {},
  drawers: { rightDrawerOpen: false },
});

const takePins = (state: PublicChargingState, { payload }: { payload: PinFeature[] }): void => {
  // A frozen list goes into the store as it is; else Immer would go through each of many thousand pins.
  Object.freeze(payload);
  state.pins = payload;
};

export const publicChargingReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(mapFiltersChanged, (state, { payload }) => void (state.mapFilters = payload))
    .addCase(setPins, takePins)
    .addCase(updatePins, takePins)
    .addCase(setMapBoundaries, (state, { payload, meta }) => {
      state.mapBoundaries = payload;
      state.pinFilters = meta.filters;
    })
    .addCase(setFavoriteLocation, (state, { payload }) => void (state.selectedFavoritePinLocation = payload))
    .addCase(removeSelectedFavoriteLocation, (state) => void (state.selectedFavoritePinLocation = undefined))
    .addCase(setCustomPinImages, (state, { payload }) => void (state.customPinImages = payload)),
);

export const selectMapFilters = (state: RootState) => state.publicCharging.mapFilters;
export const selectPins = (state: RootState) => state.publicCharging.pins;
export const selectPinIndexes = (state: RootState) => pinIndexesOf(selectPins(state));
export const selectMapBoundaries = (state: RootState) => state.publicCharging.mapBoundaries;
/** Whether the pins were read for this area, and with the filters that are in force. */
export const selectArePinsOf = ({ publicCharging: map }: RootState, area: MapBoundaries): boolean =>
  JSON.stringify([map.mapBoundaries, map.pinFilters]) === JSON.stringify([area, map.mapFilters]);
export const selectCurrentFavoritePinLocation = (state: RootState) => state.publicCharging.selectedFavoritePinLocation;
export const selectCustomPinImages = (state: RootState) => state.publicCharging.customPinImages;
/** @public */
export const selectDrawersState = (state: RootState) => state.publicCharging.drawers;

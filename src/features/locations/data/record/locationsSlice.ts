import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';

import type { LocationsById, TariffsById } from './mapToLocationsObj';

/** All that was read of locations so far, with the tariffs of their chargers. */
interface LocationsState {
  locations?: LocationsById;
  tariffs?: TariffsById;
}

declare module '@/app/state/RootState' {
  interface RootState {
    locationsDetails: LocationsState;
  }
}

export const setLocations = createAction<{ locations: LocationsById; tariffs?: TariffsById }>('setLocations');

export const locationsReducer = createReducer({} as LocationsState, (builder) =>
  builder.addCase(setLocations, (state, { payload }) => {
    Object.assign((state.locations ??= {}), payload.locations);
    Object.assign((state.tariffs ??= {}), payload.tariffs);
  }),
);

export const selectLocations = (state: RootState) => state.locationsDetails.locations;
export const selectTariffs = (state: RootState) => state.locationsDetails.tariffs;

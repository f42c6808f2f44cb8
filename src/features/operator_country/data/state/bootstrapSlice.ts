import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';

/**
 * Through this the country selection and the start-up reads speak to each other: a choice sets `isBootstrapping`; the
 * start-up answers with `isBootstrapped` once the new country's data is there, and with neither when a read failed.
 */
export interface BootstrapState {
  isBootstrapping: boolean;
  isBootstrapped: boolean;
}

declare module '@/app/state/RootState' {
  interface RootState {
    bootstrap: BootstrapState;
  }
}

export const setBootstrapState = createAction<BootstrapState>('setBootstrapState');

const initialState: BootstrapState = { isBootstrapping: false, isBootstrapped: false };

export const bootstrapReducer = createReducer(initialState, (builder) =>
  builder.addCase(setBootstrapState, (_, { payload }) => payload),
);

export const selectBootstrapState = (state: RootState) => state.bootstrap;

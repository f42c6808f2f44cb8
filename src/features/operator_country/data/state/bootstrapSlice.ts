import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';

/**
 * Through this the country selection and the start-up speak to each other. A choice sets `isBootstrapping`; the start-up
 * then reads for the chosen country, and again what had failed before. It answers with `isBootstrapped` alone when all
 * is there, and with neither when a read has failed: the selection then offers to try again.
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

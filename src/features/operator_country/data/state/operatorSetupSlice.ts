import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';
import type { CountryCode } from '@/backend_client';

import { OperatorStorage } from './OperatorStorage';

export interface OperatorSetupState {
  /** The operator's default country was taken; the user was never asked. */
  hasSkippedSetup: boolean;
  /** Absent when none is chosen, never empty: it is part of cache keys. */
  operatorCountry?: CountryCode;
}

declare module '@/app/state/RootState' {
  interface RootState {
    operatorSetup: OperatorSetupState;
  }
}

export const setHasSkippedSetup = createAction<boolean>('setHasSkippedSetup');
export const setOperatorCountry = createAction<CountryCode | undefined>('setOperatorCountry');

const storedSetup = (): OperatorSetupState => ({
  hasSkippedSetup: OperatorStorage.getHasSkippedOperatorSetup(),
  operatorCountry: OperatorStorage.getOperatorCountry(),
});

export const operatorSetupReducer = createReducer(storedSetup, (builder) =>
  builder
    .addCase(setHasSkippedSetup, (state, { payload }) => {
      state.hasSkippedSetup = payload;
    })
    .addCase(setOperatorCountry, (state, { payload }) => {
      state.operatorCountry = payload;
    }),
);

export const selectOperatorCountry = (state: RootState) => state.operatorSetup.operatorCountry;
export const selectHasSkippedSetup = (state: RootState) => state.operatorSetup.hasSkippedSetup;

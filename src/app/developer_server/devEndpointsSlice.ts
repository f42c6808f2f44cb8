/*
 * Holds the picked server and tenant in the store while the developer chooses. It starts from what
 * the device has saved, and picks reach the storage only through saveDeveloperServer.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import { DevEndpointsStorage } from '../backend/DevEndpointsStorage';
import type { RootState } from '../state/RootState';

/** What a developer has picked, saved or not. */
export interface DevEndpointsState {
  /** Address of a deployment. */
  deployName: string | null;
  /** Address of one of its tenants. */
  endpointName: string | null;
}

/**
 * Adds this slice's key to the shared RootState type, which the selectors below rely on.
 */
declare module '../state/RootState' {
  interface RootState {
    devEndpoints: DevEndpointsState;
  }
}

export const setDeployName = createAction<string>('setDeployName');
export const setEndpointName = createAction<string>('setEndpointName');

/**
 * As a function, it reads the storage when the reducer needs its first state, not on import.
 */
const initialState = (): DevEndpointsState => ({
  deployName: DevEndpointsStorage.getDevServer(),
  endpointName: DevEndpointsStorage.getDevEndpoint(),
});

/**
 * A case may change the draft or return a new state, not both; `void` keeps the assignment's value
 * from being returned.
 */
export const devEndpointsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setDeployName, (state, { payload }) => void (state.deployName = payload))
    .addCase(setEndpointName, (state, { payload }) => void (state.endpointName = payload)),
);

export const selectDeployName = (state: RootState): string | null => state.devEndpoints.deployName;
export const selectEndpointName = (state: RootState): string | null => state.devEndpoints.endpointName;

import { createAction, createReducer } from '@reduxjs/toolkit';

import { type ApplicationState, currentApplicationState } from '@/platform/application_state/applicationState';

import type { RootState } from './RootState';

export const APP_STATE_ACTIVE = 'active';
export const APP_STATE_BACKGROUND = 'background';
export const APP_STATE_INACTIVE = 'inactive';

export interface GenericAppState {
  /** Without a usable network for a while, and not back yet. */
  isOffline: boolean;
  currentAppState: ApplicationState;
  /** True for a moment at each return to the foreground. Code that refreshes then acts when this turns true. */
  isAppStateBackToForeground: boolean;
  /** The app has opened: set by the first start that succeeds, until the process ends. */
  hasStarted: boolean;
}

declare module './RootState' {
  interface RootState {
    genericAppState: GenericAppState;
  }
}

export const online = createAction('online');
export const offline = createAction('offline');
export const setCurrentAppState = createAction<ApplicationState>('setCurrentAppState');
export const resetAppStateBackToForeground = createAction('resetAppStateBackToForeground');
export const started = createAction('started');

const initialState = (): GenericAppState => ({
  isOffline: false,
  currentAppState: currentApplicationState(),
  isAppStateBackToForeground: false,
  hasStarted: false,
});

export const genericAppStateReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(online, (state) => {
      state.isOffline = false;
    })
    .addCase(offline, (state) => {
      state.isOffline = true;
    })
    .addCase(setCurrentAppState, (state, { payload }) => {
      const wasAway = state.currentAppState === APP_STATE_INACTIVE || state.currentAppState === APP_STATE_BACKGROUND;
      state.isAppStateBackToForeground = payload === APP_STATE_ACTIVE && wasAway;
      state.currentAppState = payload;
    })
    .addCase(resetAppStateBackToForeground, (state) => {
      state.isAppStateBackToForeground = false;
    })
    .addCase(started, (state) => {
      state.hasStarted = true;
    }),
);

export const selectHasStarted = (state: RootState): boolean => state.genericAppState.hasStarted;
export const selectIsOffline = (state: RootState): boolean => state.genericAppState.isOffline;
export const selectCurrentAppState = (state: RootState): ApplicationState => state.genericAppState.currentAppState;
export const selectIsAppStateBackToForeground = (state: RootState): boolean =>
  state.genericAppState.isAppStateBackToForeground;

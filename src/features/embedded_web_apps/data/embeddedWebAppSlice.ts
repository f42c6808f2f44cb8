import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';
import type { EmbeddedApp, EvseId, LocationId } from '@/backend_client';

/** What a moment of the user's journey tells the operator's page. */
export interface EmbeddedAppParams {
  appLanguage?: string;
  appTheme?: string;
  /** The address of the pressed link, or of the sign-up. */
  url?: string;
  email?: string;
  evseId?: EvseId;
  locationId?: LocationId;
  userGroups?: number[];
  /** The plan that is about to end. */
  subscriptionId?: number | string;
  /** The part of the app in which the page opens, when not in the present one. */
  holderName?: string;
}

export interface EmbeddedWebAppState {
  /** The app that is shown, or was last. */
  app?: EmbeddedApp;
  /** The params with which this app or an earlier one has opened: what follows the app needs them. */
  params?: EmbeddedAppParams;
}

declare module '@/app/state/RootState' {
  interface RootState {
    embeddedWebApp: EmbeddedWebAppState;
  }
}

export const setEmbeddedApp = createAction<EmbeddedApp>('setEmbeddedWebApp');
export const setEmbeddedAppParams = createAction<EmbeddedAppParams>('setEmbeddedWebAppParams');

const initialState: EmbeddedWebAppState = {};

export const embeddedWebAppReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setEmbeddedApp, (state, { payload }) => {
      state.app = payload;
    })
    .addCase(setEmbeddedAppParams, (state, { payload }) => {
      state.params = payload;
    }),
);

export const selectedEmbeddedApp = (state: RootState) => state.embeddedWebApp.app;
export const selectedEmbeddedAppParams = (state: RootState) => state.embeddedWebApp.params;

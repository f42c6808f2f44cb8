import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from './RootState';

export interface GlobalErrors {
  /** The backend refused the user's session, and the app has been reset to signed out. */
  userUnAuth?: true;
}

declare module './RootState' {
  interface RootState {
    globalErrors: GlobalErrors;
  }
}

export const setUserUnAuth = createAction('setUserUnAuth');
export const resetUserUnAuth = createAction('resetUserUnAuth');
const resetErrorsState = createAction('resetErrorsState');

const none: GlobalErrors = {};

export const globalErrorReducers = createReducer(none, (builder) =>
  builder
    .addCase(setUserUnAuth, () => ({ userUnAuth: true }))
    .addCase(resetUserUnAuth, () => none)
    .addCase(resetErrorsState, () => none),
);

export const selectErrorsState = (state: RootState): GlobalErrors => state.globalErrors;

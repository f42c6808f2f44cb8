import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';
import type { EvseErrorCodeEnum } from '@/backend_client';

/** When fresh data of a running session last came in, in milliseconds since 1970, by session id. */
export type SessionTimes = Record<number, number>;

export interface SessionState {
  activeSessionsLastUpdatedAt: SessionTimes;
  /** The last one that a charger of the user's has reported. */
  activeSessionEvseErrorCode?: EvseErrorCodeEnum;
}

declare module '@/app/state/RootState' {
  interface RootState {
    session: SessionState;
  }
}

export const setActiveSessionEvseErrorCode = createAction<EvseErrorCodeEnum>('setActiveSessionEvseErrorCode');
export const addRecentlyUpdatedActiveSessionId = createAction('addRecentlyUpdatedActiveSessionId', (id: number) => ({
  payload: id,
  meta: { now: Date.now() },
}));
export const removeRecentlyUpdatedActiveSessionId = createAction<number>('removeRecentlyUpdatedActiveSessionId');
export const setActiveSessionLastUpdatedAt = createAction<SessionTimes>('setActiveSessionLastUpdatedAt');

const initialState: SessionState = { activeSessionsLastUpdatedAt: {} };

export const sessionReducer = createReducer(
  initialState,
  (builder) =>
    builder
      .addCase(setActiveSessionEvseErrorCode, (state, { payload }) => {
        state.activeSessionEvseErrorCode = payload;
      })
      .addCase(addRecentlyUpdatedActiveSessionId, (state, { payload, meta }) => {
        state.activeSessionsLastUpdatedAt[payload] = meta.now;
      })
      .addCase(removeRecentlyUpdatedActiveSessionId, (state, { payload }) => {
        delete state.activeSessionsLastUpdatedAt[payload];
      })
      .addCase(setActiveSessionLastUpdatedAt, (state, { payload }) => {
        state.activeSessionsLastUpdatedAt = payload;
      }),
  // A charger's error must not greet the next user.,
);

export const selectActiveSessionsLastUpdatedAt = (state: RootState): SessionTimes =>
  state.session.activeSessionsLastUpdatedAt;
export const selectActiveSessionEvseErrorCode = (state: RootState): EvseErrorCodeEnum | undefined =>
  state.session.activeSessionEvseErrorCode;

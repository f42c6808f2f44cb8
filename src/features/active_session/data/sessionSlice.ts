import { createAction, createReducer, prepareAutoBatched, SHOULD_AUTOBATCH } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';
import type { EvseErrorCodeEnum, SessionId } from '@/backend_client';

import { isSessionOver, type SessionNews } from './ongoing/weighNews';

/** When fresh data of a running session last came in, in milliseconds since 1970, by session id. */
export type SessionTimes = Record<number, number>;

export interface SessionState {
  activeSessionsLastUpdatedAt: SessionTimes;
  /** What the next answer or event of each session is weighed against. Screens read the list, never this. */
  lastNews: Record<SessionId, SessionNews>;
  /** The last one that a charger of the user's has reported since a session began. */
  activeSessionEvseErrorCode?: EvseErrorCodeEnum;
}

declare module '@/app/state/RootState' {
  interface RootState {
    session: SessionState;
  }
}

export const setActiveSessionEvseErrorCode = createAction<EvseErrorCodeEnum>('setActiveSessionEvseErrorCode');
// No screen reads these two, so the store tells of them together with what else is new.
export const addRecentlyUpdatedActiveSessionId = createAction('addRecentlyUpdatedActiveSessionId', (id: number) => ({
  payload: id,
  meta: { now: Date.now(), [SHOULD_AUTOBATCH]: true },
}));
export const noteSessionNews = createAction('noteSessionNews', prepareAutoBatched<SessionNews[]>());
export const removeRecentlyUpdatedActiveSessionId = createAction<number>('removeRecentlyUpdatedActiveSessionId');
export const setActiveSessionLastUpdatedAt = createAction<SessionTimes>('setActiveSessionLastUpdatedAt');

const initialState: SessionState = { activeSessionsLastUpdatedAt: {}, lastNews: {} };

export const sessionReducer = createReducer(initialState, (builder) =>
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
    })
    .addCase(noteSessionNews, (state, { payload }) => {
      for (const news of payload) {
        const { session } = news;
        if (!state.lastNews[session.id] && !isSessionOver(session)) delete state.activeSessionEvseErrorCode;
        state.lastNews[session.id] = news;
      }
    }),
);

export const selectActiveSessionsLastUpdatedAt = (state: RootState): SessionTimes =>
  state.session.activeSessionsLastUpdatedAt;
export const selectSessionNews = (state: RootState): SessionState['lastNews'] => state.session.lastNews;
export const selectActiveSessionEvseErrorCode = (state: RootState): EvseErrorCodeEnum | undefined =>
  state.session.activeSessionEvseErrorCode;

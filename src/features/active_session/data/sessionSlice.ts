import { createAction, prepareAutoBatched, SHOULD_AUTOBATCH, type UnknownAction } from '@reduxjs/toolkit';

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

const takeNews = (state: SessionState, news: SessionNews): SessionState => {
  const { session } = news;
  const hasBegun = !state.lastNews[session.id] && !isSessionOver(session);
  return {
    ...state,
    lastNews: { ...state.lastNews, [session.id]: news },
    activeSessionEvseErrorCode: hasBegun ? undefined : state.activeSessionEvseErrorCode,
  };
};

/** News come all the time while a car charges, and drafts of the state would cost more than all the rest of it. */
export const sessionReducer = (state = initialState, action: UnknownAction): SessionState => {
  if (noteSessionNews.match(action)) return action.payload.reduce(takeNews, state);
  if (addRecentlyUpdatedActiveSessionId.match(action)) {
    const updatedAt = { ...state.activeSessionsLastUpdatedAt, [action.payload]: action.meta.now };
    return { ...state, activeSessionsLastUpdatedAt: updatedAt };
  }
  if (removeRecentlyUpdatedActiveSessionId.match(action)) {
    const { [action.payload]: _, ...others } = state.activeSessionsLastUpdatedAt;
    return { ...state, activeSessionsLastUpdatedAt: others };
  }
  if (setActiveSessionLastUpdatedAt.match(action)) return { ...state, activeSessionsLastUpdatedAt: action.payload };
  if (setActiveSessionEvseErrorCode.match(action)) return { ...state, activeSessionEvseErrorCode: action.payload };
  return state;
};

export const selectActiveSessionsLastUpdatedAt = (state: RootState): SessionTimes =>
  state.session.activeSessionsLastUpdatedAt;
export const selectSessionNews = (state: RootState): SessionState['lastNews'] => state.session.lastNews;
export const selectActiveSessionEvseErrorCode = (state: RootState): EvseErrorCodeEnum | undefined =>
  state.session.activeSessionEvseErrorCode;

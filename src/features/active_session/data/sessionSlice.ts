import { createAction, prepareAutoBatched, SHOULD_AUTOBATCH, type UnknownAction } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';
import type { ChargingSession, EvseErrorCodeEnum, SessionId } from '@/backend_client';

import { isSessionOver } from './ongoing/sessionStage';

/** When fresh data of a running session last came in, in milliseconds since 1970, by session id. */
export type SessionTimes = Record<number, number>;

type HeardSession = Pick<ChargingSession, 'id' | 'status' | 'evseId' | 'stoppedAt'>;

export interface SessionState {
  activeSessionsLastUpdatedAt: SessionTimes;
  /** All sessions that the app has heard of; true for those whose summary was opened. Screens use the list instead. */
  heardOf: Record<SessionId, boolean>;
  /** The latest of them, with its end once that is known. */
  latest?: HeardSession;
  /** The last error that a charger has reported since the user's latest session began. */
  activeSessionEvseErrorCode?: EvseErrorCodeEnum;
}

declare module '@/app/state/RootState' {
  interface RootState {
    session: SessionState;
  }
}

export const setActiveSessionEvseErrorCode = createAction<EvseErrorCodeEnum>('setActiveSessionEvseErrorCode');
// No screen reads these values, so the store announces them only together with other changes.
export const addRecentlyUpdatedActiveSessionId = createAction('addRecentlyUpdatedActiveSessionId', (id: number) => ({
  payload: id,
  meta: { now: Date.now(), [SHOULD_AUTOBATCH]: true },
}));
export const noteSessions = createAction('noteSessions', prepareAutoBatched<HeardSession[]>());
export const noteSummary = createAction('noteSummary', prepareAutoBatched<SessionId>());
export const removeRecentlyUpdatedActiveSessionId = createAction<number>('removeRecentlyUpdatedActiveSessionId');
export const setActiveSessionLastUpdatedAt = createAction<SessionTimes>('setActiveSessionLastUpdatedAt');

const initialState: SessionState = { activeSessionsLastUpdatedAt: {}, heardOf: {} };

const hearOf = (state: SessionState, session: HeardSession): SessionState => {
  const { [session.id]: isDone } = state.heardOf;
  const isOver = isSessionOver(session);
  if (isDone !== undefined && (isOver || !isDone)) {
    const isEnd = session.id === state.latest?.id && session.stoppedAt && !state.latest.stoppedAt;
    return isEnd ? { ...state, latest: session } : state;
  }
  return {
    ...state,
    heardOf: { ...state.heardOf, [session.id]: false },
    latest: session,
    activeSessionEvseErrorCode: isDone === undefined && !isOver ? undefined : state.activeSessionEvseErrorCode,
  };
};

/** Written without Immer, as events come all the time while a car charges, and drafts are slow. */
export const sessionReducer = (state = initialState, action: UnknownAction): SessionState => {
  if (noteSessions.match(action)) return action.payload.reduce(hearOf, state);
  if (noteSummary.match(action)) return { ...state, heardOf: { ...state.heardOf, [action.payload]: true } };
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
export const selectHeardOf = (state: RootState): SessionState['heardOf'] => state.session.heardOf;
/** Whether the summary was opened. If an answer says that the session runs again, it does; an event may be late. */
export const isDoneWith = (state: RootState, session: HeardSession, isEvent = false): boolean =>
  Boolean(selectHeardOf(state)[session.id]) && (isEvent || isSessionOver(session));
export const selectActiveSessionEvseErrorCode = (state: RootState): EvseErrorCodeEnum | undefined =>
  state.session.activeSessionEvseErrorCode;

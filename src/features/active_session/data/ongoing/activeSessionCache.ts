import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import type { ChargingSession } from '@/backend_client';

import type { GivenSessionId } from '../rules/GivenSessionId';
import {
  addRecentlyUpdatedActiveSessionId,
  noteSessionNews,
  removeRecentlyUpdatedActiveSessionId,
  selectSessionNews,
} from '../sessionSlice';
import { OngoingSessionsEndpoints } from './OngoingSessionsEndpoints';
import { placeSession, withoutSession } from './placeSession';
import { nextTurn, weighNews } from './weighNews';

const { updateQueryData } = OngoingSessionsEndpoints.util;
const { getOngoingSessions } = OngoingSessionsEndpoints.endpoints;
export const selectOngoingSessions = getOngoingSessions.select();

/**
 * Every newly received record of a session comes through here. Home sessions and those done with stay out. An answer
 * brings the turn at which it was asked for; an event has none.
 */
export const updateActiveSessionCache =
  (session: ChargingSession, mayInsert = true, askedAt?: number): AppThunk =>
  (dispatch, getState) => {
    if (session.summarySeen || session.isPersonal) return;
    const known = selectSessionNews(getState())[session.id];
    const news = weighNews(known, { session, turn: askedAt ?? nextTurn() }, askedAt === undefined);
    if (news.isRemoved) return;
    dispatch(noteSessionNews([news]));
    const listed = selectOngoingSessions(getState()).data;
    const groups = listed && placeSession(listed, news.session, mayInsert);
    if (!groups) return;
    dispatch(updateQueryData('getOngoingSessions', undefined, () => groups));
    dispatch(addRecentlyUpdatedActiveSessionId(Number(session.id)));
  };

export const removeSessionFromActiveSessionCache =
  (sessionId: GivenSessionId): AppThunk =>
  (dispatch, getState) => {
    const known = selectSessionNews(getState())[sessionId];
    if (known) dispatch(noteSessionNews([{ ...known, turn: nextTurn(), isRemoved: true }]));
    const listed = selectOngoingSessions(getState()).data;
    const groups = listed && withoutSession(listed, sessionId);
    if (groups !== listed) dispatch(updateQueryData('getOngoingSessions', undefined, () => groups));
    dispatch(removeRecentlyUpdatedActiveSessionId(Number(sessionId)));
  };

/** For when something may have been missed. A read that is under way may have missed it too, so another follows it. */
export const readOngoingSessionsAgain = (): AppThunk<Promise<void>> => async (dispatch) => {
  const stay = userStay.signal();
  const underWay = dispatch(OngoingSessionsEndpoints.util.getRunningQueryThunk('getOngoingSessions', undefined));
  if (underWay) await underWay;
  if (!stay.aborted) await dispatch(getOngoingSessions.initiate(undefined, { forceRefetch: true, subscribe: false }));
};

import { type Asked, tell } from '@/app/cache/tell';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import { userStay } from '@/app/state/userStay';
import type { ChargingSession, OngoingSessionGroup } from '@/backend_client';

import type { GivenSessionId } from '../rules/GivenSessionId';
import {
  addRecentlyUpdatedActiveSessionId,
  isDoneWith,
  noteSessions,
  noteSummary,
  removeRecentlyUpdatedActiveSessionId,
} from '../sessionSlice';
import { OngoingSessionsEndpoints } from './OngoingSessionsEndpoints';
import { placeSession, sessionsIn, withoutSession } from './placeSession';
import { holdsAgainst, isSessionOver, isSessionUnderWay } from './sessionStage';

const { getOngoingSessions } = OngoingSessionsEndpoints.endpoints;
export const selectOngoingSessions = getOngoingSessions.select();

const findIn = (groups: readonly OngoingSessionGroup[] | undefined, id: GivenSessionId) =>
  sessionsIn(groups ?? []).find((session) => String(session.id) === String(id));

const isListed = (state: RootState, id: GivenSessionId) => findIn(selectOngoingSessions(state).data, id) !== undefined;

/**
 * Every newly received record of a session comes through here. Home sessions and those done with stay out. An answer
 * brings the turn at which it was asked for; an event has none.
 */
export const updateActiveSessionCache =
  (session: ChargingSession, mayInsert = true, asked?: Asked): AppThunk =>
  (dispatch, getState) => {
    const isEvent = !asked;
    if (session.summarySeen || session.isPersonal || isDoneWith(getState(), session, isEvent)) return;
    dispatch(noteSessions([session]));
    // A list that lacks it may be older than the session. Of one that is over, such as one that was paid days later, it is not.
    const belongs = isSessionUnderWay(session) || isListed(getState(), session.id);
    const place = (groups: OngoingSessionGroup[], answer?: OngoingSessionGroup[]) => {
      const known = findIn(groups, session.id);
      if (known && holdsAgainst(known, session, { isEvent, said: findIn(answer, session.id) })) return groups;
      return placeSession(groups, session, answer ? belongs : mayInsert) ?? groups;
    };
    dispatch(tell(getOngoingSessions, undefined, place, asked));
    if (isListed(getState(), session.id)) dispatch(addRecentlyUpdatedActiveSessionId(Number(session.id)));
  };

export const removeSessionFromActiveSessionCache =
  (sessionId: GivenSessionId): AppThunk =>
  (dispatch, getState) => {
    const known = findIn(selectOngoingSessions(getState()).data, sessionId);
    // One that is read to run again isn't done with: its next event is to list it.
    if (!known || isSessionOver(known)) dispatch(noteSummary(String(sessionId)));
    dispatch(tell(getOngoingSessions, undefined, (groups) => withoutSession(groups, sessionId)));
    dispatch(removeRecentlyUpdatedActiveSessionId(Number(sessionId)));
  };

/** For when something may have been missed. A read that is under way may have missed it too, so another follows it. */
export const readOngoingSessionsAgain = (): AppThunk<Promise<void>> => async (dispatch) => {
  const stay = userStay.signal();
  const underWay = dispatch(OngoingSessionsEndpoints.util.getRunningQueryThunk('getOngoingSessions', undefined));
  if (underWay) await underWay;
  if (!stay.aborted) await dispatch(getOngoingSessions.initiate(undefined, { forceRefetch: true, subscribe: false }));
};

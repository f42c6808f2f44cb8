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

export const isListed = (state: RootState, id: GivenSessionId): boolean =>
  findIn(selectOngoingSessions(state).data, id) !== undefined;

/**
 * Puts a received session into the list of running ones; all answers and events go through here. Home sessions and
 * sessions whose summary was opened stay out. `asked` holds the turn of the request; events have none.
 */
export const updateActiveSessionCache =
  (session: ChargingSession, mayInsert = true, asked?: Asked): AppThunk =>
  (dispatch, getState) => {
    const isEvent = !asked;
    if (session.summarySeen || session.isPersonal || isDoneWith(getState(), session, isEvent)) return;
    dispatch(noteSessions([session]));
    // A late list may be older than a running session, which is then added; a session that is over isn't.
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
    // A session that turned out to be running again isn't done with: its next event has to list it again.
    if (!known || isSessionOver(known)) dispatch(noteSummary(String(sessionId)));
    dispatch(tell(getOngoingSessions, undefined, (groups) => withoutSession(groups, sessionId)));
    dispatch(removeRecentlyUpdatedActiveSessionId(Number(sessionId)));
  };

/** Reads the list after events may have been missed: by a read under way too, so another follows that. */
export const readOngoingSessionsAgain = (): AppThunk<Promise<void>> => async (dispatch) => {
  const stay = userStay.signal();
  const underWay = dispatch(OngoingSessionsEndpoints.util.getRunningQueryThunk('getOngoingSessions', undefined));
  if (underWay) await underWay;
  if (!stay.aborted) await dispatch(getOngoingSessions.initiate(undefined, { forceRefetch: true, subscribe: false }));
};

import type { AppThunk } from '@/app/state/AppDispatch';
import type { ChargingSession } from '@/backend_client';

import type { GivenSessionId } from '../rules/GivenSessionId';
import { addRecentlyUpdatedActiveSessionId, removeRecentlyUpdatedActiveSessionId } from '../sessionSlice';
import { OngoingSessionsEndpoints } from './OngoingSessionsEndpoints';
import { placeSession } from './placeSession';

const { updateQueryData } = OngoingSessionsEndpoints.util;
const selectOngoingSessions = OngoingSessionsEndpoints.endpoints.getOngoingSessions.select();

/** Every newly received record of a session comes through here. Home sessions and those done with stay out. */
export const updateActiveSessionCache =
  (session: ChargingSession, mayInsert = true): AppThunk =>
  (dispatch, getState) => {
    if (session.summarySeen || session.isPersonal) return;
    const listed = selectOngoingSessions(getState()).data;
    const groups = listed && placeSession(listed, session, mayInsert);
    if (!groups) return;
    dispatch(updateQueryData('getOngoingSessions', undefined, () => groups));
    dispatch(addRecentlyUpdatedActiveSessionId(Number(session.id)));
  };

export const removeSessionFromActiveSessionCache =
  (sessionId: GivenSessionId): AppThunk =>
  (dispatch, getState) => {
    const isOther = ({ id }: ChargingSession) => String(id) !== String(sessionId);
    const listed = selectOngoingSessions(getState()).data;
    if (listed?.some(({ sessions }) => !sessions.every(isOther))) {
      const groups = listed
        .map((group) =>
          group.sessions.every(isOther) ? group : { ...group, sessions: group.sessions.filter(isOther) },
        )
        .filter(({ sessions }) => sessions.length > 0);
      dispatch(updateQueryData('getOngoingSessions', undefined, () => groups));
    }
    dispatch(removeRecentlyUpdatedActiveSessionId(Number(sessionId)));
  };

import { FRESH } from '@/app/cache/FRESH';
import { nextTurn } from '@/app/cache/news';
import type { AppThunk } from '@/app/state/AppDispatch';

import { updateActiveSessionCache } from '../ongoing/activeSessionCache';
import type { GivenSessionId } from '../rules/GivenSessionId';
import { SessionReads } from '../SessionReads';
import { updateHomeChargerSession } from '../updateHomeChargerSession';

/** Reads a session that may have ended while the app was away or offline; false when that fails. */
export const checkForCompletedSession =
  (sessionId: GivenSessionId): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const turn = nextTurn();
    const { isSuccess, data: session } = await dispatch(SessionReads.endpoints.getSession.initiate(sessionId, FRESH));
    if (!isSuccess) return false;
    if (session.isPersonal) dispatch(updateHomeChargerSession(session, { askedAt: turn }));
    else dispatch(updateActiveSessionCache(session, true, { readAt: turn }));
    return true;
  };

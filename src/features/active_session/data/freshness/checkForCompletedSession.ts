import { FRESH } from '@/app/cache/FRESH';
import { nextTurn } from '@/app/cache/news';
import type { AppThunk } from '@/app/state/AppDispatch';

import { isListed, updateActiveSessionCache } from '../ongoing/activeSessionCache';
import { isSessionOver, isSessionUnderWay } from '../ongoing/sessionStage';
import type { GivenSessionId } from '../rules/GivenSessionId';
import { SessionReads } from '../SessionReads';
import { updateHomeChargerSession } from '../updateHomeChargerSession';

/** Reads a session that may have ended while the app was away or offline; false when that fails. */
export const checkForCompletedSession =
  (sessionId: GivenSessionId): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const turn = nextTurn();
    const { latest: known } = getState().session;
    const { isSuccess, data: session } = await dispatch(SessionReads.endpoints.getSession.initiate(sessionId, FRESH));
    if (!isSuccess) return false;
    if (session.isPersonal) dispatch(updateHomeChargerSession(session, { askedAt: turn }));
    else {
      // The list may no longer name the session. How it ended is news all the same, unless another has begun since: that
      // one's page stays in view.
      const isGone = isSessionOver(session) && !isListed(getState(), session.id);
      const { latest } = getState().session;
      if (isGone && latest && latest.id !== known?.id && isSessionUnderWay(latest)) return true;
      dispatch(updateActiveSessionCache(session, true, isGone ? undefined : { readAt: turn }));
    }
    return true;
  };

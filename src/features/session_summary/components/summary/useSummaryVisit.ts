import { useEffect, useEffectEvent, useRef } from 'react';

import { tell } from '@/app/cache/tell';
import { useOnGoingBack } from '@/app/routes/useOnGoingBack';
import { useAppStore } from '@/app/state/hooks';
import type { ChargingSession, SessionId } from '@/backend_client';
import { useHandOverToSession } from '@/features/active_session/components/useHandOverToSession';
import { removeSessionFromActiveSessionCache } from '@/features/active_session/data/ongoing/activeSessionCache';
import { endGuestStay } from '@/features/active_session/data/ongoing/guestStay';
import { selectIsChargingOrStarting } from '@/features/active_session/data/ongoing/selectIsChargingOrStarting';
import { useLive } from '@/features/active_session/data/ongoing/useSessionAt';
import { isSessionOver, isSessionUnderWay } from '@/features/active_session/data/ongoing/sessionStage';
import { hasScreenOfItsOwn } from '@/features/active_session/data/rules/sessionRules';
import { SessionEndpoints, useUpdateSessionMutation } from '@/features/active_session/data/SessionEndpoints';
import { selectIsAdHoc } from '@/features/auth/data/state/authenticationSlice';
import { useNavigate } from '@/features/locations/components/useNavigate';

interface Visit {
  sessionId: SessionId;
  session: ChargingSession | undefined;
  /** The driver comes from watching it, not from the history. */
  wasWatched: boolean;
  read: () => void;
}

/**
 * The summary closes a session's life on this device, and with it a guest's stay, unless something is still open. One
 * that only waits for its car goes on from here.
 */
export const useSummaryVisit = ({ sessionId, session, wasWatched, read }: Visit): void => {
  const store = useAppStore();
  const { navigateToMap } = useNavigate();
  const [updateSession] = useUpdateSessionMutation();
  const isOver = session !== undefined && isSessionOver(session);
  const isDone = wasWatched && isOver;

  useEffect(() => {
    if (isDone) void updateSession({ sessionId, summarySeen: true });
  }, [isDone, sessionId, updateSession]);

  const listedStatus = useLive(sessionId, (listed) => listed?.status);
  useHandOverToSession(hasScreenOfItsOwn(listedStatus));
  // Its end may have come while nobody listened: then it is missing from the list.
  const isListed = listedStatus !== undefined && isSessionUnderWay({ status: listedStatus });
  const isOutdated = session !== undefined && isSessionUnderWay(session) && !isListed;
  const readAgain = useEffectEvent(read);
  useEffect(() => {
    if (isOutdated) readAgain();
  }, [isOutdated]);

  const isGoingBack = useRef(false);
  useOnGoingBack(() => {
    isGoingBack.current = true;
  });
  const leave = useEffectEvent(() => {
    // Asked of the store: a guest who has signed in meanwhile keeps the new token, and one who charges again the old.
    const state = store.getState();
    if (selectIsAdHoc(state) && !selectIsChargingOrStarting(state)) {
      store.dispatch(tell(SessionEndpoints.endpoints.getOngoingSessions, undefined, () => []));
      void store.dispatch(endGuestStay());
      // Below lies the start screen of the charger that is done with.
      if (isGoingBack.current) navigateToMap();
    }
    if (isDone) store.dispatch(removeSessionFromActiveSessionCache(sessionId));
  });
  useEffect(() => () => leave(), []);
};

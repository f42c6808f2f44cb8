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
  /** Whether the driver has just watched the session, and doesn't come from the history. */
  wasWatched: boolean;
  read: () => void;
}

/**
 * Once the summary was seen, the session is done with on this device, and so is a guest who has nothing left to pay or
 * stop. A session that is still under way opens its own tab from here.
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
  useHandOverToSession(hasScreenOfItsOwn(listedStatus), {
    evseId: useLive(sessionId, (listed) => listed?.evseId),
    locationId: useLive(sessionId, (listed) => listed?.locationId) ?? undefined,
  });
  // The session may have ended while no event arrived: it is then missing from the list, and read again.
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
    // Reads the latest state: a guest may have signed in meanwhile, or be charging again, and then needs their token.
    const state = store.getState();
    if (selectIsAdHoc(state) && !selectIsChargingOrStarting(state)) {
      store.dispatch(tell(SessionEndpoints.endpoints.getOngoingSessions, undefined, () => []));
      void store.dispatch(endGuestStay());
      // Not back to the start screen below, whose charger the guest is done with.
      if (isGoingBack.current) navigateToMap();
    }
    if (isDone) store.dispatch(removeSessionFromActiveSessionCache(sessionId));
  });
  useEffect(() => () => leave(), []);
};

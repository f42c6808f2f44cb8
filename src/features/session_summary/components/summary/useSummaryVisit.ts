import { useEffect, useEffectEvent } from 'react';

import { useAppStore } from '@/app/state/hooks';
import type { SessionId } from '@/backend_client';
import {
  removeSessionFromActiveSessionCache,
  selectIsChargingOrStarting,
  SessionEndpoints,
  useUpdateSessionMutation,
} from '@/features/active_session/data';
import { AuthenticationService, selectIsAdHoc } from '@/features/auth/data';
import { useNavigate } from '@/features/locations/components/useNavigate';

interface Visit {
  sessionId: SessionId;
  /** The session was running a moment ago. */
  hasJustEnded: boolean;
  isIdleFeeEligible: boolean;
}

/** The summary closes a session's life on this device, and a guest's stay with it, unless idle fees may still come. */
export const useSummaryVisit = ({ sessionId, hasJustEnded, isIdleFeeEligible }: Visit): void => {
  const store = useAppStore();
  const { navigateToMap } = useNavigate();
  const [updateSession] = useUpdateSessionMutation();

  useEffect(() => {
    if (hasJustEnded) void updateSession({ sessionId, summarySeen: true });
  }, [hasJustEnded, sessionId, updateSession]);

  const leave = useEffectEvent(() => {
    // Asked of the store: a guest who has signed in meanwhile keeps the new token, and one who charges again the old.
    const state = store.getState();
    if (selectIsAdHoc(state) && !selectIsChargingOrStarting(state)) {
      store.dispatch(SessionEndpoints.util.updateQueryData('getOngoingSessions', undefined, () => []));
      if (!isIdleFeeEligible) store.dispatch(AuthenticationService.resetAdHocState());
      navigateToMap();
    }
    if (hasJustEnded) store.dispatch(removeSessionFromActiveSessionCache(sessionId));
  });
  useEffect(() => () => leave(), []);
};

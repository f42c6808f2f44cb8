import { useEffect, useState } from 'react';

import { useAppStore } from '@/app/state/hooks';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import type { SteadySession } from '../../data/ongoing/SteadySession';
import { isSessionStoppingOrOver } from '../../data/ongoing/sessionStage';
import { useEndSessionErrors } from '../../data/refusals/useSessionErrors';
import { SessionCacheKeys, SessionEndpoints, useEndSessionMutation } from '../../data/SessionEndpoints';
import { toSessionEndError } from '../../data/sessionErrors';

/** A charger that has agreed to stop takes seconds. */
const STOP_MS = 60_000;
const CHARGER_TIMEOUT = { status: 408 };

/** Whether the session still stands there long after its end was accepted at this moment. */
const useIsStopOverdue = (acceptedAt: number | undefined): boolean => {
  const [overdue, setOverdue] = useState<number>();
  useEffect(() => {
    if (acceptedAt === undefined) return;
    const timer = setTimeout(() => setOverdue(acceptedAt), acceptedAt + STOP_MS - Date.now());
    return () => clearTimeout(timer);
  }, [acceptedAt]);
  return acceptedAt !== undefined && overdue === acceptedAt;
};

/** Ends a session; every view of it follows the same request. */
export const useSessionEnd = (session: SteadySession | undefined) => {
  const store = useAppStore();
  const fixedCacheKey = `${SessionCacheKeys.EndSession}${session?.id ?? ''}`;
  const [end, { error, isLoading, isSuccess, fulfilledTimeStamp, reset }] = useEndSessionMutation({ fixedCacheKey });
  // The session may be seen to stop after all.
  const failure = session && isSessionStoppingOrOver(session) ? undefined : error;
  // Its charger may not have listened: the driver is to know, and to be able to try again.
  const isOverdue = useIsStopOverdue(isSuccess ? fulfilledTimeStamp : undefined);

  const handleEndSession = useStableCallback(async () => {
    const request = SessionEndpoints.endpoints.endSession.select({ fixedCacheKey, requestId: undefined });
    if (session && !request(store.getState()).isLoading) await end(session.id);
  });

  return {
    handleEndSession,
    isLoadingEndSession: isLoading,
    hasEndSessionError: isOverdue || failure !== undefined,
    hasSessionEndedSuccessfully: isSuccess && !isOverdue,
    resetEndSessionState: useStableCallback(reset),
    sessionEndError: useEndSessionErrors(isOverdue ? CHARGER_TIMEOUT : failure && toSessionEndError(failure)),
  };
};

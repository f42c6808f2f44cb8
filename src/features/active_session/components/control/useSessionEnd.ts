import { useAppStore } from '@/app/state/hooks';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import type { SteadySession } from '../../data/ongoing/SteadySession';
import { isSessionStoppingOrOver } from '../../data/ongoing/sessionStage';
import { useEndSessionErrors } from '../../data/refusals/useSessionErrors';
import { SessionCacheKeys, SessionEndpoints, useEndSessionMutation } from '../../data/SessionEndpoints';
import { toSessionEndError } from '../../data/sessionErrors';
import { useMinutesSinceStop } from './useMinutesSinceStop';

const CHARGER_TIMEOUT = { status: 408 };

/** Ends a session. All views of the session share this request. */
export const useSessionEnd = (session: SteadySession | undefined) => {
  const store = useAppStore();
  const fixedCacheKey = `${SessionCacheKeys.EndSession}${session?.id ?? ''}`;
  const [end, request] = useEndSessionMutation({ fixedCacheKey });
  const { error, isLoading, isSuccess, reset } = request;
  // No error if the session stops after all.
  const failure = session && isSessionStoppingOrOver(session) ? undefined : error;
  const isIgnored = useMinutesSinceStop(request) > 0;

  const handleEndSession = useStableCallback(async () => {
    const select = SessionEndpoints.endpoints.endSession.select({ fixedCacheKey, requestId: undefined });
    if (session && !select(store.getState()).isLoading) await end(session.id);
  });

  return {
    handleEndSession,
    isLoadingEndSession: isLoading,
    hasEndSessionError: isIgnored || failure !== undefined,
    hasSessionEndedSuccessfully: isSuccess && !isIgnored,
    resetEndSessionState: useStableCallback(reset),
    sessionEndError: useEndSessionErrors(isIgnored ? CHARGER_TIMEOUT : failure && toSessionEndError(failure)),
  };
};

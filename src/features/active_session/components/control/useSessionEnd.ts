import { useAppStore } from '@/app/state/hooks';
import type { ChargingSession } from '@/backend_client';
import { useEndSessionErrors } from '@/features/start_session/data';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import {
  isSessionStoppingOrOver,
  SessionCacheKeys,
  SessionEndpoints,
  toSessionEndError,
  useEndSessionMutation,
} from '../../data';

/** Ends a session; every view of it follows the same request. */
export const useSessionEnd = (session: ChargingSession | undefined) => {
  const store = useAppStore();
  const fixedCacheKey = `${SessionCacheKeys.EndSession}${session?.id ?? ''}`;
  const [end, { error, isLoading, isSuccess, reset }] = useEndSessionMutation({ fixedCacheKey });
  // The session may be seen to stop after all.
  const failure = session && isSessionStoppingOrOver(session) ? undefined : error;

  const handleEndSession = useStableCallback(async () => {
    const request = SessionEndpoints.endpoints.endSession.select({ fixedCacheKey, requestId: undefined });
    if (session && !request(store.getState()).isLoading) await end(session.id);
  });

  return {
    handleEndSession,
    isLoadingEndSession: isLoading,
    hasEndSessionError: failure !== undefined,
    hasSessionEndedSuccessfully: isSuccess,
    resetEndSessionState: useStableCallback(reset),
    sessionEndError: useEndSessionErrors(failure && toSessionEndError(failure)),
  };
};

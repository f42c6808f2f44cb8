import { useAppStore } from '@/app/state/hooks';
import type { ChargingSession, StartSessionPayload } from '@/backend_client';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import { SessionCacheKeys, SessionEndpoints, useStartSessionMutation } from '../../data/SessionEndpoints';

const SHARED = { fixedCacheKey: SessionCacheKeys.StartSession };
const selectStart = SessionEndpoints.endpoints.startSession.select({ ...SHARED, requestId: undefined });

/** The start request that all views share. While it is under way, no second one is sent. */
export const useSharedStart = () => {
  const store = useAppStore();
  const [start, { error, isLoading, reset }] = useStartSessionMutation(SHARED);
  const isUnderWay = () => selectStart(store.getState()).isLoading;
  const sendStart = useStableCallback(async (payload: StartSessionPayload): Promise<ChargingSession | undefined> =>
    isUnderWay() ? undefined : (await start(payload)).data,
  );
  const forgetOutcome = useStableCallback(() => {
    if (!isUnderWay()) reset();
  });
  return { sendStart, error, isLoading, reset: forgetOutcome };
};

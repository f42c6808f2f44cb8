import { useState } from 'react';

import { useOneAtATime } from '@/app/state/useOneAtATime';
import { type EvseDetails, EVSEStatusEnum, type SessionId } from '@/backend_client';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import type { SteadySession } from '../../data/ongoing/SteadySession';
import { isBoosted } from '../../data/rules/smartCharging';
import { useUpdateSessionMutation } from '../../data/SessionEndpoints';
import { useSharedStart } from './useSharedStart';

const AT_ONCE = { enabled: false } as const;

/** Has a session that waits for cheap hours charge at once. Starts a new one if its charger has finished. */
export const useSessionBoost = (session: SteadySession | undefined, evse: EvseDetails | undefined) => {
  const { sendStart, reset: resetStart } = useSharedStart();
  const [update, { error, reset }] = useUpdateSessionMutation();
  const oneAtATime = useOneAtATime();
  const [isLoading, setIsLoading] = useState(false);
  const [failedFor, setFailedFor] = useState<SessionId>();

  const restart = async ({ id: evseId }: EvseDetails) => {
    const started = await sendStart({ evseId, smartCharging: AT_ONCE });
    // A refusal shows on this screen, not on the next charger's start screen.
    resetStart();
    return started;
  };
  const boost = async ({ id, evseStatus }: SteadySession) =>
    evseStatus === EVSEStatusEnum.Finishing
      ? evse && restart(evse)
      : (await update({ sessionId: id, smartCharging: AT_ONCE })).data;

  const handleBoostSession = useStableCallback(() =>
    oneAtATime(async () => {
      if (!session) return;
      setIsLoading(true);
      setFailedFor(undefined);
      if (!(await boost(session))) setFailedFor(session.id);
      setIsLoading(false);
    }),
  );

  return {
    handleBoostSession,
    isLoadingUpdateSession: isLoading,
    // No error if the session charges after all.
    hasUpdateSessionError: session !== undefined && failedFor === session.id && !isBoosted(session),
    resetUpdateSession: useStableCallback(() => {
      reset();
      setFailedFor(undefined);
    }),
    boostError: error,
  };
};

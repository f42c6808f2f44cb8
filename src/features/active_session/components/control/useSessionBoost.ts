import { useState } from 'react';

import { useLastingWork } from '@/app/state/useLastingWork';
import { type EvseDetails, EVSEStatusEnum, type SessionId } from '@/backend_client';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import type { SteadySession } from '../../data/ongoing/SteadySession';
import { AT_ONCE, isBoosted } from '../../data/rules/smartCharging';
import { useUpdateSessionMutation } from '../../data/SessionEndpoints';
import { useSharedStart } from './useSharedStart';

/** Has a session that waits for cheap hours charge at once. Starts a new one if its charger has finished. */
export const useSessionBoost = (session: SteadySession | undefined, evse: EvseDetails | undefined) => {
  const { sendStart, reset: resetStart } = useSharedStart();
  const [update, { error, reset }] = useUpdateSessionMutation();
  const { alone, isRunning } = useLastingWork(`boost ${session?.id}`);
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
    alone(async () => {
      if (!session) return;
      setFailedFor(undefined);
      if (!(await boost(session))) setFailedFor(session.id);
    }),
  );

  return {
    handleBoostSession,
    isLoadingUpdateSession: isRunning,
    // No error if the session charges after all.
    hasUpdateSessionError: session !== undefined && failedFor === session.id && !isBoosted(session),
    resetUpdateSession: useStableCallback(() => {
      reset();
      setFailedFor(undefined);
    }),
    boostError: error,
  };
};

/*
 * Boosts a session in the way that wayToBoost names, and reports how that went. The user is asked
 * first, except for a finished session, which is boosted at the press.
 */
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession, PersonalChargePointEvse } from '@/backend_client';
import { useToast } from '@/design_system';
import {
  useBoostRandomisedDelayMutation,
  useUpdateSessionMutation,
} from '@/features/active_session/data/SessionEndpoints';
import { AT_ONCE } from '@/features/active_session/data/rules/smartCharging';
import { showAlert } from '@/platform/dialogs/showAlert';
import { useVisit } from '@/shared/visit/useVisit';

import { useBoostSessionMutation } from '../../data/PersonalChargingEndpoints';
import { wayToBoost } from '../../data/session/sessionButtons';

/** Brings a home session to full power. After a success it can't be pressed again. */
export const useBoost = (evse: PersonalChargePointEvse, session: ChargingSession, onBoosted?: () => void) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const [isDone, setDone] = useState(false);
  const { act, isActing } = useVisit(`boost ${session.id}`);
  const [startAnew] = useBoostSessionMutation();
  const [skipDelay] = useBoostRandomisedDelayMutation();
  const [update] = useUpdateSessionMutation();
  // The names must be those that wayToBoost returns, as run looks the action up by them. A new
  // session starts from the EVSE, while the other two change the session that exists.
  const ways = {
    newSession: () => startAnew(evse.id),
    skipDelay: () => skipDelay(session.id),
    switchSmartChargingOff: () => update({ sessionId: session.id, smartCharging: AT_ONCE }),
  };

  const run = () =>
    act(async (visit) => {
      // RTK Query's triggers resolve with an error field instead of rejecting, so a failure is
      // handled here without a catch.
      const { error } = await ways[wayToBoost(evse, session)]();
      // A failure leaves this false, so the boost can be pressed again after the toast. The error
      // is told wherever the user is by then, but onBoosted, which may navigate, runs only if they
      // are still here.
      setDone(!error);
      if (error) showErrorToast(t('session:running.boost-fail'));
      else if (visit.isHere()) onBoosted?.();
    });
  const ask = () =>
    showAlert(t('personalAssets:info-alerts.boost-title'), t('personalAssets:info-alerts.boost'), [
      { text: t('message:cancel'), style: 'cancel' },
      { text: t('message:confirm'), onPress: () => void run() },
    ]);
  return {
    boost: session.status === 'finished' ? run : ask,
    isBoostAttempted: isActing || isDone,
    isBoostBusy: isActing,
  };
};

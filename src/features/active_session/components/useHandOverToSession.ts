import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { navigateTo } from '@/app/routes/navigateTo';
import { useRemoveScreen } from '@/app/routes/useRemoveScreen';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';

import { HasRunningSessionStatus } from '../data/ongoing/getHasRunningSessionStatus';
import { useHasRunningSessionsStatus } from '../data/ongoing/useHasRunningSessionsStatus';
import type { SessionPlace } from '../data/rules/findActiveSession';

/**
 * Opens the session's own tab once it is under way, and closes the screen on which the driver waited for that. Of
 * several sessions that tab may show another, or only their list, which has no place for the bank's question.
 */
export const useHandOverToSession = (isRunning: boolean, at: SessionPlace): void => {
  const isInView = useIsFocused();
  const removeScreen = useRemoveScreen();
  const hasSeveral = useHasRunningSessionsStatus() === HasRunningSessionStatus.Multiple;
  const handOver = useEffectEvent(() => {
    removeScreen();
    if (!isInView) return;
    triggerFeedback('impactHeavy');
    if (hasSeveral && (at.evseId || at.locationId)) navigateTo('ActiveSession', at);
    else navigateTo('ActiveSessionStack');
  });
  useEffect(() => {
    if (isRunning) handOver();
  }, [isRunning]);
};

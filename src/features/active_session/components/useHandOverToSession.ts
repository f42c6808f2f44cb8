import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { navigateTo } from '@/app/routes/navigateTo';
import { useRemoveScreen } from '@/app/routes/useRemoveScreen';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';

/** Opens the session's own tab once it is under way, and closes the screen on which the driver waited for that. */
export const useHandOverToSession = (isRunning: boolean): void => {
  const isInView = useIsFocused();
  const removeScreen = useRemoveScreen();
  const handOver = useEffectEvent(() => {
    removeScreen();
    if (!isInView) return;
    triggerFeedback('impactHeavy');
    navigateTo('ActiveSessionStack');
  });
  useEffect(() => {
    if (isRunning) handOver();
  }, [isRunning]);
};

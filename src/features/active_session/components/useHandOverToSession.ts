import { useEffect, useEffectEvent } from 'react';

import { navigateTo } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useRemoveScreen } from '@/app/routes/useRemoveScreen';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';

/** Once the driver's session runs, its own tab takes over from the screen on which they waited for that. */
export const useHandOverToSession = (isRunning: boolean): void => {
  const navigation = useAppNavigation();
  const removeScreen = useRemoveScreen();
  const handOver = useEffectEvent(() => {
    const isInView = navigation.isFocused();
    removeScreen();
    if (!isInView) return;
    triggerFeedback('impactHeavy');
    navigateTo('ActiveSessionStack');
  });
  useEffect(() => {
    if (isRunning) handOver();
  }, [isRunning]);
};

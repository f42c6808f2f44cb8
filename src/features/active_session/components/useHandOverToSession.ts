import { useEffect, useEffectEvent } from 'react';

import { navigateTo } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';

/** Once the driver's session runs, its own tab takes over from the screen on which they waited for that. */
export const useHandOverToSession = (isRunning: boolean): void => {
  const navigation = useAppNavigation();
  const handOver = useEffectEvent(() => {
    const isInView = navigation.isFocused();
    navigation.goBack();
    if (!isInView) return;
    triggerFeedback('impactHeavy');
    navigateTo('ActiveSessionStack');
  });
  useEffect(() => {
    if (isRunning) handOver();
  }, [isRunning]);
};

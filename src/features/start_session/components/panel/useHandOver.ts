import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { navigateTo } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';

/** Once the driver's session runs here, its own tab takes over. */
export const useHandOver = (isRunningHere: boolean): void => {
  const navigation = useAppNavigation();
  const isInView = useIsFocused();
  useEffect(() => {
    if (!isRunningHere || !isInView) return;
    triggerFeedback('impactHeavy');
    navigation.goBack();
    navigateTo('ActiveSessionStack');
  }, [isRunningHere, isInView, navigation]);
};

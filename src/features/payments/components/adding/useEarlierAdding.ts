import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useLastingWork } from '@/app/state/useLastingWork';

import { ADDING_METHOD } from './ADDING_METHOD';

/**
 * Whether a method was still being added when the user came back to this page. The same method could be added again
 * here, so the page closes once that has ended; the list below shows the outcome.
 */
export const useEarlierAdding = (endVisit: () => void): boolean => {
  const { isRunning } = useLastingWork(ADDING_METHOD);
  const [wasAdding] = useState(isRunning);
  const end = useEffectEvent(endVisit);
  // Waits while another page lies on top.
  const isInView = useIsFocused();
  useEffect(() => {
    if (wasAdding && !isRunning && isInView) end();
  }, [wasAdding, isRunning, isInView]);
  return wasAdding;
};

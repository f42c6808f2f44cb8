import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useLastingWork } from '@/app/state/useLastingWork';

import { ADDING_METHOD } from './ADDING_METHOD';

/**
 * Whether a method was still being added when its user came back. This visit would take the same one again, so it ends
 * with that; the list below tells what has come of it.
 */
export const useEarlierAdding = (endVisit: () => void): boolean => {
  const { isRunning } = useLastingWork(ADDING_METHOD);
  const [wasAdding] = useState(isRunning);
  const end = useEffectEvent(endVisit);
  // A page that lies over this one can't be left for it.
  const isInView = useIsFocused();
  useEffect(() => {
    if (wasAdding && !isRunning && isInView) end();
  }, [wasAdding, isRunning, isInView]);
  return wasAdding;
};

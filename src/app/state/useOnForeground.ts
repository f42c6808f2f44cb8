import { useEffect, useEffectEvent } from 'react';

import { selectIsAppStateBackToForeground } from './genericAppState';
import { useAppSelector } from './hooks';

/** Runs each time the app comes back from the background. */
export const useOnForeground = (run: () => void): void => {
  const isBack = useAppSelector(selectIsAppStateBackToForeground);
  const comeBack = useEffectEvent(run);
  useEffect(() => {
    if (isBack) comeBack();
  }, [isBack]);
};

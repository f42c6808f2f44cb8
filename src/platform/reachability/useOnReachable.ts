import { useEffect, useEffectEvent } from 'react';

import { onReachabilityChange } from './onReachabilityChange';

/** Runs each time that the internet can be reached again, however short the loss was. */
export const useOnReachable = (run: () => void): void => {
  const comeBack = useEffectEvent(run);
  useEffect(() => {
    let wasReachable = true;
    return onReachabilityChange((isReachable) => {
      if (isReachable && !wasReachable) comeBack();
      wasReachable = isReachable;
    });
  }, []);
};

import { useEffect, useEffectEvent, useRef } from 'react';

import { selectIsOffline } from './genericAppState';
import { useAppSelector } from './hooks';

/** Runs each time the network comes back after a lasting loss. */
export const useOnNetworkBack = (run: () => void): void => {
  const isOffline = useAppSelector(selectIsOffline);
  const wasOffline = useRef(isOffline);
  const comeBack = useEffectEvent(run);
  useEffect(() => {
    if (wasOffline.current && !isOffline) comeBack();
    wasOffline.current = isOffline;
  }, [isOffline]);
};

import { useEffect, useEffectEvent } from 'react';

import { useNetworkConnection } from './useNetworkConnection';

/** Runs each time the network comes back after a lasting loss. */
export const useOnNetworkBack = (run: () => void): void => {
  const { wasOffline, isOnline } = useNetworkConnection();
  const comeBack = useEffectEvent(run);
  useEffect(() => {
    if (wasOffline && isOnline) comeBack();
  }, [wasOffline, isOnline]);
};

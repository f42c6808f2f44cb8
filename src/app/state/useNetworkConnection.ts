import { useEffect, useState } from 'react';

import { selectIsOffline } from './genericAppState';
import { useAppSelector } from './hooks';

/** `wasOffline && isOnline` holds for one drawing after the network has come back. */
export const useNetworkConnection = () => {
  const isOffline = useAppSelector(selectIsOffline);
  const [wasOffline, setWasOffline] = useState(isOffline);
  // oxlint-disable-next-line react/set-state-in-effect -- the one drawing in between is what callers wait for
  useEffect(() => setWasOffline(isOffline), [isOffline]);
  return { isOffline, isOnline: !isOffline, wasOffline };
};

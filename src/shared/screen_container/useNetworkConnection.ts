import { useEffect, useState } from 'react';

import { selectIsOffline } from '@/app/state/genericAppState';
import { useAppSelector } from '@/app/state/hooks';

/** `wasOffline && isOnline` holds for one drawing after the network has come back: the moment to read again. */
export const useNetworkConnection = () => {
  const isOffline = useAppSelector(selectIsOffline);
  const [wasOffline, setWasOffline] = useState(isOffline);
  // oxlint-disable-next-line react/set-state-in-effect -- the one drawing in between is what callers wait for
  useEffect(() => setWasOffline(isOffline), [isOffline]);
  return { isOffline, isOnline: !isOffline, wasOffline };
};

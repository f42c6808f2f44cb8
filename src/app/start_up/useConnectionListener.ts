import { useEffect } from 'react';

import { DevEndpointsService } from '@/app/backend/DevEndpointsService';
import type { AppDispatch } from '@/app/state/AppDispatch';
import { offline, online, selectIsOffline } from '@/app/state/genericAppState';
import type { RootState } from '@/app/state/RootState';
import { store } from '@/app/store/store';
import { onReachabilityChange } from '@/platform/reachability/onReachabilityChange';
import { probeReachabilityAt } from '@/platform/reachability/probeReachabilityAt';

/** Short losses, as in a tunnel or a lift, trouble nobody. */
const LOSS_BEFORE_OFFLINE = 15_000;

/** Sets the offline flag after a lasting loss of the network and clears it as soon as the network is back. */
export const followReachability = (
  { dispatch, getState }: { dispatch: AppDispatch; getState: () => RootState },
  onChange: typeof onReachabilityChange,
): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let wasReachable: boolean | undefined;

  const take = (isReachable: boolean) => {
    if (isReachable === wasReachable) return;
    wasReachable = isReachable;
    clearTimeout(timer);
    const isOffline = selectIsOffline(getState());
    if (isReachable && isOffline) dispatch(online());
    if (!isReachable && !isOffline) timer = setTimeout(() => dispatch(offline()), LOSS_BEFORE_OFFLINE);
  };

  // Until the network monitor has spoken, nothing is reachable.
  take(false);
  const unsubscribe = onChange(take);
  return () => {
    unsubscribe();
    clearTimeout(timer);
  };
};

/** For the application root, which stands outside of the store's provider. */
export const useConnectionListener = (): void =>
  useEffect(() => {
    probeReachabilityAt(DevEndpointsService.getApiHost());
    return followReachability(store, onReachabilityChange);
  }, []);

import { useSyncExternalStore } from 'react';

import { everySecond } from '@/app/state/everySecond';

const never = () => () => undefined;

/**
 * The minutes since a session's stop was accepted. Chargers stop within seconds: if a car still charges after a minute,
 * the charger may have ignored the stop, and the driver should know and be able to try again.
 */
export const useMinutesSinceStop = (stop: { isSuccess: boolean; fulfilledTimeStamp?: number }): number =>
  useSyncExternalStore(stop.isSuccess ? everySecond : never, () =>
    stop.isSuccess ? Math.floor((Date.now() - (stop.fulfilledTimeStamp ?? 0)) / 60_000) : 0,
  );

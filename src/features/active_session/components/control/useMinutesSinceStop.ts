import { useSyncExternalStore } from 'react';

import { everySecond } from '@/app/state/everySecond';

const never = () => () => undefined;

/**
 * How long ago a session's stop was accepted. Chargers take seconds: one where the session still stands after a minute may
 * not have listened, and the driver is to know, and to be able to try again.
 */
export const useMinutesSinceStop = (stop: { isSuccess: boolean; fulfilledTimeStamp?: number }): number =>
  useSyncExternalStore(stop.isSuccess ? everySecond : never, () =>
    stop.isSuccess ? Math.floor((Date.now() - (stop.fulfilledTimeStamp ?? 0)) / 60_000) : 0,
  );

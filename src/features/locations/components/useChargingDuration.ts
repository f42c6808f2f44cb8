import { useSyncExternalStore } from 'react';

import { everySecond } from '@/app/state/everySecond';
import { backendClock, type DateTime } from '@/backend_client';

const never = () => () => {};

/** Whole seconds since the start, by the clock, so time in the background counts. `undefined` unless enabled. */
export const useChargingDuration = (enabled: boolean, startTime: DateTime | null | undefined): number | undefined => {
  const start = enabled && startTime ? Date.parse(startTime) : Number.NaN;
  const isCounting = !Number.isNaN(start);
  return useSyncExternalStore(isCounting ? everySecond : never, () =>
    isCounting ? Math.max(0, Math.floor((backendClock.now() - start) / 1000)) : undefined,
  );
};

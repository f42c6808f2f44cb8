import { useEffect, useState } from 'react';

import type { DateTime } from '@/backend_client';

/** Whole seconds since the start, by the clock, so time in the background counts. Nothing unless enabled. */
export const useChargingDuration = (enabled: boolean, startTime: DateTime | null | undefined): number | undefined => {
  const [now, setNow] = useState(Date.now);
  const start = enabled && startTime ? Date.parse(startTime) : Number.NaN;
  const isCounting = !Number.isNaN(start);
  useEffect(() => {
    if (!isCounting) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isCounting]);
  return isCounting ? Math.max(0, Math.floor((now - start) / 1000)) : undefined;
};

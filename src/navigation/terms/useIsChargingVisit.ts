import { useEffect, useState } from 'react';

import { useAppSelector } from '@/app/state/hooks';
import { isAnyWorkLasting } from '@/app/state/useLastingWork';
import { useOnForeground } from '@/app/state/useOnForeground';
import { userStay } from '@/app/state/userStay';
import { selectIsChargingOrStarting } from '@/features/active_session/data/ongoing/selectIsChargingOrStarting';

/**
 * Whether the user has charged since they last came to the app. New terms wait for the next visit then: they would stand
 * before the way to stop the car, and take the summary away. Who comes back from their bank's app is on the same visit.
 */
export const useIsChargingVisit = (): boolean => {
  const isCharging = useAppSelector(selectIsChargingOrStarting);
  const [hasCharged, setHasCharged] = useState(isCharging);
  if (isCharging && !hasCharged) setHasCharged(true);
  useOnForeground(() => {
    if (!isAnyWorkLasting()) setHasCharged(isCharging);
  });
  useEffect(() => userStay.atEachEnd(() => setHasCharged(false)), []);
  return hasCharged;
};

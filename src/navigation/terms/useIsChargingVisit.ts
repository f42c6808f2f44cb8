import { useEffect, useState } from 'react';

import { useAppSelector } from '@/app/state/hooks';
import { useOnForeground } from '@/app/state/useOnForeground';
import { userStay } from '@/app/state/userStay';
import { selectIsChargingOrStarting } from '@/features/active_session/data/ongoing/selectIsChargingOrStarting';

/**
 * Whether the user has charged since they last came to the app. New terms wait for the next visit then: they would stand
 * before the way to stop the car, and take the summary away.
 */
export const useIsChargingVisit = (): boolean => {
  const isCharging = useAppSelector(selectIsChargingOrStarting);
  const [hasCharged, setHasCharged] = useState(isCharging);
  if (isCharging && !hasCharged) setHasCharged(true);
  useOnForeground(() => setHasCharged(isCharging));
  useEffect(() => userStay.atEachEnd(() => setHasCharged(false)), []);
  return hasCharged;
};

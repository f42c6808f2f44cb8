import { useCallback, useRef } from 'react';

import { getMobileSDK } from '@/app/backend/mobileSdk';
import { useOnGoingBack } from '@/app/routes/useOnGoingBack';

/** Ends a sign-in when the user leaves its screen: the next person on this device may be someone else. */
export const useGivingUp = () => {
  // A hasty second press starts a run that ends at once, while the first goes on: so there may be two.
  const runs = useRef(new Set<AbortController>());
  const hasLeft = useRef(false);

  /** `givenUp` rejects when the user leaves before `end`. Null once the screen is gone: no sign-in begins then. */
  const begin = useCallback(() => {
    if (hasLeft.current) return null;
    const leaving = new AbortController();
    const givenUp = new Promise<never>((_, reject) => {
      leaving.signal.addEventListener('abort', () => reject(new Error('The user has left the sign-in')));
    });
    givenUp.catch(() => {});
    runs.current.add(leaving);
    return { givenUp, isGivenUp: () => leaving.signal.aborted, end: () => void runs.current.delete(leaving) };
  }, []);
  const giveUp = useCallback(() => {
    if (runs.current.size > 0) getMobileSDK().giveUpGrant();
    runs.current.forEach((leaving) => leaving.abort());
  }, []);

  useOnGoingBack(
    useCallback(() => {
      hasLeft.current = true;
      giveUp();
    }, [giveUp]),
  );

  return { begin, giveUp };
};

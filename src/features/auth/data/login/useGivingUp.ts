import { useCallback, useRef } from 'react';

import { getMobileSDK } from '@/app/backend/mobileSdk';
import { useOnGoingBack } from '@/app/routes/useOnGoingBack';

/** Ends a way in with the screen that it began on: the next to come in on this device may be someone else. */
export const useGivingUp = () => {
  // A hasty second press begins one that ends at once, while the first goes on.
  const runs = useRef(new Set<AbortController>());
  const hasLeft = useRef(false);

  /** `givenUp` fails when the user leaves before `end`. Null: the screen is gone, and nothing begins on it any more. */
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

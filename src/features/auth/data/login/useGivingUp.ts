import { useCallback, useRef } from 'react';

import { getMobileSDK } from '@/app/backend/mobileSdk';

/** Ends a way in with the screen that it began on: the next to come in on this device may be someone else. */
export const useGivingUp = () => {
  const leave = useRef<() => void>(undefined);

  /** The promise fails when the user leaves. */
  const begin = useCallback((): Promise<never> => {
    const givenUp = new Promise<never>((_, reject) => {
      leave.current = () => {
        getMobileSDK().giveUpGrant();
        reject(new Error('The user has left the sign-in'));
      };
    });
    givenUp.catch(() => {});
    return givenUp;
  }, []);
  const end = useCallback(() => {
    leave.current = undefined;
  }, []);
  const giveUp = useCallback(() => leave.current?.(), []);

  return { begin, end, giveUp };
};

import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * For a screen that acts by itself: calls `run` each time that the screen comes into view, and for each link that leads
 * to it while it is in view, even the same link again. While `isFree` is false the call waits.
 */
export const useOnArrival = (run: () => void, isFree = true): void => {
  const isInView = useIsFocused();
  // Each link brings another object, be it an equal one.
  const { params } = useRoute();
  const served = useRef<unknown>(null);
  const arrive = useEffectEvent(run);
  useEffect(() => {
    if (!isInView) served.current = null;
    else if (isFree && served.current !== params) {
      served.current = params;
      arrive();
    }
  }, [isInView, isFree, params]);
};

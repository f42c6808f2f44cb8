import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * For a screen that acts by itself: runs each time that it comes into view, and for each link that leads to it there, be
 * it the same one once more. While `isFree` is false it waits.
 */
export const useOnArrival = (run: () => void, isFree = true): void => {
  const isInView = useIsFocused();
  // Another object with each link.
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

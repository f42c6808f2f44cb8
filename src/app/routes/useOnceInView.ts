import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppNavigation } from './useAppNavigation';

/**
 * For what follows once something is done: at once, or when the user comes back from where they have gone meanwhile. Else
 * the screen would ask for it again.
 */
export const useOnceInView = (run: () => void): (() => void) => {
  const navigation = useAppNavigation();
  const isInView = useIsFocused();
  const isDue = useRef(false);
  const catchUp = useEffectEvent(run);
  useEffect(() => {
    if (!isInView || !isDue.current) return;
    isDue.current = false;
    catchUp();
  }, [isInView]);
  return () => {
    // At once: who waits below for the screen's end may want to go on from there.
    if (navigation.isFocused()) run();
    else isDue.current = true;
  };
};

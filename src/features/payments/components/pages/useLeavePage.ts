import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/routes/useAppNavigation';

/**
 * Goes back from a page that has reached its end. One that a link's screen covers goes once the user returns to it: else it
 * would ask for what is done.
 */
export const useLeavePage = (): (() => void) => {
  const navigation = useAppNavigation();
  const isInView = useIsFocused();
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (isOver && isInView) navigation.goBack();
  }, [isOver, isInView, navigation]);
  return () => {
    // At once: who waits below for the page's end may want to go on from there.
    if (navigation.isFocused()) navigation.goBack();
    else setIsOver(true);
  };
};

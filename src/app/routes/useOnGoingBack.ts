import { useEffect } from 'react';

import { useAppNavigation } from './useAppNavigation';

/** Runs when the user leaves the screen for good, but not when the whole tree of screens makes way for another. */
export const useOnGoingBack = (run: () => void): void => {
  const navigation = useAppNavigation();
  useEffect(() => navigation.addListener('beforeRemove', run), [navigation, run]);
};

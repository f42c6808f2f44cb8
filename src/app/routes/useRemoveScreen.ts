import { StackActions } from '@react-navigation/core';

import { useAppNavigation } from './useAppNavigation';

/** Takes this very screen out of its stack: going back would close whatever lies over it. */
export const useRemoveScreen = (): (() => void) => {
  const navigation = useAppNavigation();
  return () => navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
};

import { useEffect, useRef } from 'react';

import { useAppNavigation } from './useAppNavigation';

/** `await leaveFor(() => navigate(…))` goes on when the user is back on this screen, and never if it has closed. */
export const useWaitForReturn = () => {
  const navigation = useAppNavigation();
  const resume = useRef<() => void>(undefined);
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        resume.current?.();
        resume.current = undefined;
      }),
    [navigation],
  );
  return (open: () => void) =>
    new Promise<void>((resolve) => {
      resume.current = resolve;
      open();
    });
};

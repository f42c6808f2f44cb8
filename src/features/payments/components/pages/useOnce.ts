import { useRef } from 'react';

/** The first call counts: a page tells more than once that it has arrived. */
export const useOnce = <Arguments extends unknown[]>(act: (...args: Arguments) => void) => {
  const hasActed = useRef(false);
  return (...args: Arguments): void => {
    if (hasActed.current) return;
    hasActed.current = true;
    act(...args);
  };
};

import { useRef } from 'react';

/** Only the first call runs `act`: a page reports its arrival more than once. */
export const useOnce = <Arguments extends unknown[]>(act: (...args: Arguments) => void) => {
  const hasActed = useRef(false);
  return (...args: Arguments): void => {
    if (hasActed.current) return;
    hasActed.current = true;
    act(...args);
  };
};

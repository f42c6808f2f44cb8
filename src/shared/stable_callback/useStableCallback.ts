import { useCallback, useLayoutEffect, useRef } from 'react';

/** Always the same function, which runs the latest `callback`: for rows and markers that redraw only on a change. */
export const useStableCallback = <Arguments extends unknown[], Result>(callback: (...args: Arguments) => Result) => {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Arguments) => latest.current(...args), []);
};

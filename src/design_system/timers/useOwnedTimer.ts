import { useCallback, useEffect, useMemo, useRef } from 'react';

export interface OwnedTimer {
  /** Ends the timer that runs, if any. */
  start: (run: () => void, milliseconds: number) => void;
  cancel: () => void;
}

/** One timer that ends with its component. The same object comes back on every draw. */
export const useOwnedTimer = (): OwnedTimer => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = useCallback(() => clearTimeout(timer.current), []);
  const start = useCallback((run: () => void, milliseconds: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(run, milliseconds);
  }, []);
  useEffect(() => cancel, [cancel]);
  return useMemo(() => ({ start, cancel }), [start, cancel]);
};

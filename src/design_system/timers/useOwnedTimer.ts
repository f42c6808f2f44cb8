import { useCallback, useEffect, useMemo, useRef } from 'react';

export interface OwnedTimer {
  /** Starts the timer anew. */
  start: (run: () => void, milliseconds: number) => void;
  cancel: () => void;
}

/** One timer, which ends with its component. The hook always returns the same object. */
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

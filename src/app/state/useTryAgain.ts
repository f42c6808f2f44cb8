import { useEffect, useEffectEvent, useRef } from 'react';

const FIRST_WAIT = 2000;
const LONGEST_WAIT = 30_000;

interface Progress {
  /** A new value after each failed try; nothing while no try has failed. */
  failure: unknown;
  isDone: boolean;
}

/** Calls `run` after each failure until it succeeds, ever less often. */
export const useTryAgain = ({ failure, isDone }: Progress, run: () => void): void => {
  const wait = useRef(FIRST_WAIT);
  const tryAgain = useEffectEvent(run);
  useEffect(() => {
    if (isDone) wait.current = FIRST_WAIT;
    if (!failure) return undefined;
    const timer = setTimeout(() => {
      wait.current = Math.min(wait.current * 2, LONGEST_WAIT);
      tryAgain();
    }, wait.current);
    return () => clearTimeout(timer);
  }, [isDone, failure]);
};

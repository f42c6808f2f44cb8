import { useRef } from 'react';

import { useOwnedTimer } from '@/design_system/timers/useOwnedTimer';

const PRESSES = 10;
const LONGEST_PAUSE = 10_000;

/** A gesture that nobody makes by chance: ten presses, none long after the one before. */
export const useTenPresses = (onTenth: () => void) => {
  const count = useRef(0);
  const timer = useOwnedTimer();
  const startOver = () => {
    timer.cancel();
    count.current = 0;
  };
  const press = () => {
    count.current += 1;
    if (count.current < PRESSES) return timer.start(startOver, LONGEST_PAUSE);
    startOver();
    onTenth();
  };
  return { press, startOver };
};

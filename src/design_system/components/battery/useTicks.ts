import { useEffect, useState } from 'react';

/** Counts how many periods have passed since `isRunning` became true. */
export const useTicks = (isRunning: boolean, period: number): number => {
  const [ticks, setTicks] = useState(0);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setTicks((last) => last + 1), period);
    return () => {
      clearInterval(timer);
      setTicks(0);
    };
  }, [isRunning, period]);
  return ticks;
};

import { useEffect, useState } from 'react';

/** Milliseconds in which an opening view slides to its place, and in which the second half of a double press comes. */
const ARRIVAL = 300;

/** Whether a view that comes and goes takes presses: at first they are meant for what was there before. */
export const useTakesPresses = (isShown = true): boolean => {
  const [hasArrived, setHasArrived] = useState(false);
  useEffect(() => {
    if (!isShown) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Counts from the first frame that shows the view: a slow device draws it late.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setHasArrived(true), ARRIVAL);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
      setHasArrived(false);
    };
  }, [isShown]);
  return isShown && hasArrived;
};

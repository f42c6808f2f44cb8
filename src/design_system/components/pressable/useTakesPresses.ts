import { useEffect, useState } from 'react';

/** ms, in which what opens slides to its place, and in which the second press of a double press comes. */
const ARRIVAL = 300;

/** Whether something that comes and goes is at its place and meant by a press there. */
export const useTakesPresses = (isShown = true): boolean => {
  const [hasArrived, setHasArrived] = useState(false);
  useEffect(() => {
    if (!isShown) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // From the first frame that shows it: a slow device draws it late, and nobody has seen it before.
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

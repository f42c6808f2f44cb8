import { useEffect, useRef } from 'react';

const FRAMES_TO_GET_GOING = 3;

/**
 * The sheet ignores a call for the place where it stands, also when it is about to leave that place for an earlier
 * call. So the last call is made again once it has got going; a call for where it is heading changes nothing.
 */
export const useLastCallWins = () => {
  const frame = useRef(0);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  return (call: () => void): void => {
    const repeatAfter = (frames: number) => {
      frame.current = requestAnimationFrame(frames > 1 ? () => repeatAfter(frames - 1) : call);
    };
    cancelAnimationFrame(frame.current);
    call();
    repeatAfter(FRAMES_TO_GET_GOING);
  };
};

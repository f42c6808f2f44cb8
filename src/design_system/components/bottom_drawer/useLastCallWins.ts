import { useEffect, useRef } from 'react';

const FRAMES_TO_GET_GOING = 3;

/**
 * The sheet ignores a call to move where it stands, even if it is about to leave for an earlier call. So the latest
 * call is repeated once the sheet moves; if it is on its way there anyway, that changes nothing.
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

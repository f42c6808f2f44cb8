/*
 * Holds the end time and the seconds shown as state. Each timeout sets the seconds, which runs the
 * effect again for the next one, until 0 is reached or the countdown is stopped.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { useNumberFormatters } from '../operator_formats/useNumberFormatters';

interface Options {
  onCountdownFinished?: () => void;
}

/** Counts down in seconds, by the clock: time that the app spends in the background passes too. */
export const useCountdown = ({ onCountdownFinished }: Options = {}) => {
  const { formatSeconds } = useNumberFormatters();
  const [countdown, setCountdown] = useState<{ end: number }>();
  const [unformattedTime, setTime] = useState(0);
  // Calls the latest callback without being a dependency, so a new function on a render doesn't
  // restart the timeout.
  const finish = useEffectEvent(() => onCountdownFinished?.());

  const startCountdown = useCallback((seconds: number) => {
    setCountdown({ end: Date.now() + seconds * 1000 });
    setTime(seconds);
  }, []);

  const stopCountdown = useCallback(() => {
    setCountdown(undefined);
    setTime(0);
  }, []);

  useEffect(() => {
    if (!countdown) return;
    if (unformattedTime <= 0) {
      finish();
      return;
    }
    const left = () => countdown.end - Date.now();
    // Waits until one second less is left: with 3 shown and 2400 ms to go, 400 ms. Both limits of
    // 1 keep the count falling when the clock is set back.
    const timer = setTimeout(
      () => setTime(Math.max(0, Math.min(unformattedTime - 1, Math.ceil(left() / 1000)))),
      Math.min(1000, left() - (unformattedTime - 1) * 1000),
    );
    return () => clearTimeout(timer);
  }, [countdown, unformattedTime]);

  return {
    startCountdown,
    stopCountdown,
    unformattedTime,
    remainingTime: formatSeconds(unformattedTime),
    isActive: countdown !== undefined,
  };
};

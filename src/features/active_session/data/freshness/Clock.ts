/** The time and a timer; tests bring their own. */
export interface Clock {
  now: () => number;
  /** Returns the function that cancels the timer. */
  after: (delay: number, run: () => Promise<void>) => () => void;
}

export const systemClock: Clock = {
  now: () => Date.now(),
  after: (delay, run) => {
    const timer = setTimeout(() => void run(), delay);
    return () => clearTimeout(timer);
  },
};

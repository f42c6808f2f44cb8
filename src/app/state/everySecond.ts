const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** Calls all listeners at the same moment of each second: what changes with time is drawn together. */
export const everySecond = (listener: () => void): (() => void) => {
  timer ??= setInterval(() => listeners.forEach((call) => call()), 1000);
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
};

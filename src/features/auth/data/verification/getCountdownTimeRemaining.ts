/**
 * Whole seconds until a new code may be asked for, `length` seconds after the last. The first second counts as none,
 * so that a new countdown starts at its full length.
 */
export const getCountdownTimeRemaining = (length: number, start: number | undefined, now = Date.now()): number => {
  const elapsed = start ? Math.floor((now - start) / 1000) : 0;
  return elapsed > 0 ? Math.max(length - elapsed, 0) : 0;
};

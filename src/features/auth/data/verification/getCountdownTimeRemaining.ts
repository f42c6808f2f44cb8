/**
 * Whole seconds until a new code may be requested, `length` seconds after the last. Returns 0 during the first second;
 * the caller then starts at the full length.
 */
export const getCountdownTimeRemaining = (length: number, start: number | undefined, now = Date.now()): number => {
  const elapsed = start ? Math.floor((now - start) / 1000) : 0;
  return elapsed > 0 ? Math.max(length - elapsed, 0) : 0;
};

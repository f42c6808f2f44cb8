import { backendClock } from '@/backend_client';

/** Whole seconds until `minutes` after `start`, a moment of the backend's, have passed; 0 when either is absent. */
export const getRemainingSeconds = (
  start: string | number | Date | null | undefined,
  minutes: number | null | undefined,
  now = backendClock.now(),
): number => {
  if (!start || !minutes) return 0;
  const end = new Date(start).getTime() + minutes * 60_000;
  return Math.max(Math.trunc((end - now) / 1000), 0) || 0;
};

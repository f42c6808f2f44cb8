import { pause } from './pause';

/** Waits before a retry: `factor` seconds before the first, growing by as much with each. */
export const rtkBackoff =
  (factor = 1) =>
  (retry: number, maxRetries: number): Promise<void> =>
    pause(Math.min(retry, maxRetries) * factor * 1000);

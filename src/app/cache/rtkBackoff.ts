import { userStay } from '../state/userStay';

const pauses = new Set<() => void>();
userStay.atEachEnd(() => pauses.forEach((end) => end()));

/** Waits before a retry: `factor` seconds before the first, growing by as much with each. No wait outlasts the user. */
export const rtkBackoff =
  (factor = 1) =>
  (retry: number, maxRetries: number): Promise<void> =>
    new Promise((resolve) => {
      const end = () => {
        clearTimeout(timer);
        pauses.delete(end);
        resolve();
      };
      const timer = setTimeout(end, Math.min(retry, maxRetries) * factor * 1000);
      pauses.add(end);
    });

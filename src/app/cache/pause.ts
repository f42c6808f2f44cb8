/*
 * Keeps the `end` of each open wait in one set, so that the user's leaving resolves them all
 * early. Callers aren't told which of the two ended the wait.
 */
import { userStay } from '../state/userStay';

const pauses = new Set<() => void>();
userStay.atEachEnd(() => pauses.forEach((end) => end()));

/** Waits, but no longer than the user stays. */
export const pause = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      pauses.delete(end);
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    pauses.add(end);
  });

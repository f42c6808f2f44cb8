import { setTimeout as wait } from 'node:timers/promises';

/** A little less than a test's time limit, so that the failure tells which expectation didn't hold. */
const PATIENCE_MS = 15_000;

/** Runs an expectation again and again until it holds. */
export const eventually = async (expectation: () => unknown): Promise<void> => {
  const end = Date.now() + PATIENCE_MS;
  for (;;) {
    try {
      await expectation();
      return;
    } catch (error) {
      if (Date.now() > end) throw error;
      await wait(10);
    }
  }
};

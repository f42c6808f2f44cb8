import { setTimeout as wait } from 'node:timers/promises';

/** Just within a test's time, so that a failure tells what was wrong. */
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

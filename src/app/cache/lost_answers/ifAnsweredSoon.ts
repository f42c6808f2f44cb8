import { pause } from '../pause';

const PATIENCE_MS = 5000;

/**
 * Fails where no answer comes for a while. A car is to charge also from a dead spot, where a request may hang for a minute,
 * and its driver soon locks the phone.
 */
export const ifAnsweredSoon = <Answer>(answer: Promise<Answer>): Promise<Answer> =>
  Promise.race([
    answer,
    pause(PATIENCE_MS).then(() => {
      throw new Error('No answer came in time');
    }),
  ]);

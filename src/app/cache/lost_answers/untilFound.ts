import { userStay } from '../../state/userStay';
import { pauseBetweenReads } from './untilAnswered';

/** Looks at least once, and again until something is found or `patienceMs` are over. */
export const untilFound = async <Found>(
  look: () => Promise<Found | undefined>,
  patienceMs: number,
  isSameUser = userStay.sameUser(),
): Promise<Found | undefined> => {
  const end = Date.now() + patienceMs;
  for (;;) {
    // Taken before the look, so that the last look begins after the end.
    const isLast = Date.now() >= end;
    const found = await look();
    if (found !== undefined || isLast) return found;
    await pauseBetweenReads();
    if (!isSameUser()) return undefined;
  }
};

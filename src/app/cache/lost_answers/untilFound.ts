import { userStay } from '../../state/userStay';
import { pauseBetweenReads } from './untilAnswered';

/** Looks once, and again for as long as what is looked for may still come. */
export const untilFound = async <Found>(
  look: () => Promise<Found | undefined>,
  patienceMs: number,
  isSameUser = userStay.sameUser(),
): Promise<Found | undefined> => {
  const end = Date.now() + patienceMs;
  for (;;) {
    // Read before the look: what it doesn't see at the very end came too late.
    const isLast = Date.now() >= end;
    const found = await look();
    if (found !== undefined || isLast || !isSameUser()) return found;
    await pauseBetweenReads();
  }
};

import { userStay } from '../../state/userStay';
import { toRequestError } from '../RequestError';
import { askingPace } from './askingPace';
import { mayHaveActed } from './mayHaveActed';
import { untilAnswered } from './untilAnswered';
import { untilFound } from './untilFound';

/** Whoever gave the answer up, the backend may still be at the change. */
const mayComeLate = (error: unknown): boolean => {
  const status = toRequestError(error).response?.status;
  return status === undefined || status === 502 || status === 504;
};

/**
 * The answer to a change. Where none comes, `findOut` reads what the backend holds: it gives what the answer would have
 * been, or nothing while the change isn't made. Neither "done" nor "failed" is said before the backend has told.
 * `isWorthALook` tells after which failures to look; after a refusal one look must do.
 */
export const orFindOut = async <Answer>(
  change: Promise<Answer>,
  findOut: () => Promise<NoInfer<Answer> | undefined>,
  isWorthALook: (error: unknown) => boolean = mayHaveActed,
): Promise<Answer> => {
  const isSameUser = userStay.sameUser();
  try {
    return await change;
  } catch (error) {
    if (!isWorthALook(error)) throw error;
    const look = mayHaveActed(error) ? () => untilAnswered(findOut) : findOut;
    const patienceMs = mayComeLate(error) ? askingPace.lateMs : 0;
    const found = await untilFound(() => look().catch(() => undefined), patienceMs, isSameUser);
    if (found === undefined) throw error;
    return found;
  }
};

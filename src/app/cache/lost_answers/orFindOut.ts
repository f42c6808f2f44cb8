import { userStay } from '../../state/userStay';
import { toRequestError } from '../RequestError';
import { askingPace } from './askingPace';
import { mayHaveActed } from './mayHaveActed';
import { untilAnswered } from './untilAnswered';
import { untilFound } from './untilFound';

/** The app or a gateway has stopped waiting, but the backend may still be at work on the change. */
const mayComeLate = (error: unknown): boolean => {
  const status = toRequestError(error).response?.status;
  return status === undefined || status === 502 || status === 504;
};

/**
 * The answer to a change. Where none comes, `findOut` reads from the backend whether the change was made: it gives what
 * the answer would have been, or `undefined` while the change isn't there. Until then the app says neither "done" nor
 * "failed". `isWorthALook` tells after which errors to look; after a refusal there is only one look.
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

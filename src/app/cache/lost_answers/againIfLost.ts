import { toRequestError } from '../RequestError';

/**
 * For a change that may be made twice, such as a stop: where no answer came, and it turned out that nothing was done
 * either, it is made once more. Who has pressed Stop in a dead spot may have put the phone away.
 */
export const againIfLost = async <Answer>(change: () => Promise<Answer>): Promise<Answer> => {
  try {
    return await change();
  } catch (error) {
    if (toRequestError(error).response) throw error;
    return change();
  }
};

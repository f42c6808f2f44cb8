import { toRequestError } from '../RequestError';

/**
 * For a change that may be made twice, such as a stop: when the answer was lost and nothing was done, the change is
 * sent once more. A driver who pressed Stop in a dead spot may have put the phone away.
 */
export const againIfLost = async <Answer>(change: () => Promise<Answer>): Promise<Answer> => {
  try {
    return await change();
  } catch (error) {
    if (toRequestError(error).response) throw error;
    return change();
  }
};

import { toRequestError } from '../RequestError';

/**
 * Lets a read find nothing, in place of failing, where the backend answers with an error. Only for changes that may be
 * made twice, such as a stop: the user can then try again.
 */
export const ifTold =
  <Answer>(read: () => Promise<Answer>) =>
  async (): Promise<Answer | undefined> => {
    try {
      return await read();
    } catch (error) {
      if (toRequestError(error).response) return undefined;
      throw error;
    }
  };

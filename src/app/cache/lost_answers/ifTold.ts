import { toRequestError } from '../RequestError';

/**
 * A read that finds nothing where the backend answers but can't tell. After a change that may be made twice, such as a
 * stop, it doesn't keep the user from another try.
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

import { toRequestError } from './RequestError';

/**
 * For the look after a change that may be made twice, such as a stop: where the backend answers but can't tell, it finds
 * nothing, so that the user isn't kept from another try.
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

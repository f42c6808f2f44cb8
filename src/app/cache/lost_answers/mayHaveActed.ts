import { toRequestError } from '../RequestError';

/** Where no answer came, or only a server's or gateway's failure, the backend may have made the change all the same. */
export const mayHaveActed = (error: unknown): boolean => (toRequestError(error).response?.status ?? 500) >= 500;

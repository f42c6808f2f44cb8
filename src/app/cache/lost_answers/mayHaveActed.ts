import { toRequestError } from '../RequestError';

/** Without an answer, or with that of a gateway, the backend may have done it all the same. */
export const mayHaveActed = (error: unknown): boolean => (toRequestError(error).response?.status ?? 500) >= 500;

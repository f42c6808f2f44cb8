import type { SerializedError } from '@reduxjs/toolkit';

import { isRecord } from './isRecord';
import type { RequestError } from './RequestError';

/** An error as the hooks of the cache hand it out. */
export type Failure = RequestError | SerializedError;

/**
 * What the backend answered to a request that failed: no status and an empty body when no answer came.
 * `const { transactionId }: ErrorBody = answerOf(error).body`
 */
export const answerOf = (failure: Failure | undefined): { status?: number; body: object } => {
  const response = failure && 'response' in failure ? failure.response : undefined;
  const data = response?.data;
  if (!isRecord(data)) return { status: response?.status, body: {} };
  // Screens show `message` as it is, so it has to be a text.
  const { message, ...rest } = data;
  return { status: response?.status, body: typeof message === 'string' ? data : rest };
};

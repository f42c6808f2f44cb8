import type { SerializedError } from '@reduxjs/toolkit';

import type { RequestError } from '@/app/cache/RequestError';
import type { ErrorBody } from '@/backend_client';

/** Why a share could not be asked for. Without an answer of the backend it is empty. */
export interface RequestShareError extends Pick<ErrorBody, 'message' | 'errors'> {
  status?: number;
}

export const toCreateRequestShareError = (error: RequestError | SerializedError): RequestShareError => {
  const response = 'response' in error ? error.response : undefined;
  const { message, errors }: ErrorBody = typeof response?.data === 'object' ? (response.data ?? {}) : {};
  return { status: response?.status, message, errors };
};

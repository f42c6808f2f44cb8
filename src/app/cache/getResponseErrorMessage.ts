import type { ErrorBody } from '@/backend_client';

import { isRecord } from './isRecord';

export interface ResponseErrorMessage {
  message?: string;
  fieldErrors?: ErrorBody['errors'];
  flagErrors?: ErrorBody['errorFlags'];
}

/** What a failed request has to tell the user; null when it brought no words of its own, as without an answer. */
export const getResponseErrorMessage = (error: unknown): ResponseErrorMessage | null => {
  if (!isRecord(error)) return null;
  if (!error.code && !error.response) return typeof error.message === 'string' ? { message: error.message } : null;
  const data = isRecord(error.response) ? error.response.data : undefined;
  if (!isRecord(data)) return null;
  const { message, errors, errorFlags } = data as ErrorBody;
  return { message: typeof message === 'string' ? message : undefined, fieldErrors: errors, flagErrors: errorFlags };
};

export const isMessageNonEmpty = (message: string | null | undefined): message is string => /\S/.test(message ?? '');

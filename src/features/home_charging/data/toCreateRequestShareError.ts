import { answerOf, type Failure } from '@/app/cache/answerOf';
import type { ErrorBody } from '@/backend_client';

/** Why a share could not be requested; empty if the backend didn't answer. */
export interface RequestShareError extends Pick<ErrorBody, 'message' | 'errors'> {
  status?: number;
}

export const toCreateRequestShareError = (error: Failure): RequestShareError => {
  const { status, body } = answerOf(error);
  const { message, errors }: ErrorBody = body;
  return { status, message, errors };
};

import { answerOf, type Failure } from '@/app/cache/answerOf';
import type { ErrorBody, SessionRefusal } from '@/backend_client';

/** Why a start, a change or the check before a start failed. `status` is missing if no answer came. */
export interface SessionStartError extends Pick<SessionRefusal, 'sessionId' | 'message' | 'errorType'> {
  status?: number;
}

export interface SessionEndError {
  status?: number;
  message?: string;
}

export const toSessionStartError = (error: Failure): SessionStartError => {
  const { status, body } = answerOf(error);
  const { sessionId, message, errorType }: SessionRefusal = body;
  return { status, sessionId, message, errorType };
};

export const toSessionEndError = (error: Failure): SessionEndError => {
  const { status, body } = answerOf(error);
  const { message }: ErrorBody = body;
  return { status, message };
};

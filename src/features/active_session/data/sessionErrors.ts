import type { SerializedError } from '@reduxjs/toolkit';

import type { RequestError } from '@/app/cache/RequestError';
import type { SessionRefusal } from '@/backend_client';

/** Why a start, a change or the check before a start failed. Without a status no answer came. */
export interface SessionStartError extends Pick<SessionRefusal, 'sessionId' | 'message' | 'errorType'> {
  status?: number;
}

export interface SessionEndError {
  status?: number;
  message?: string;
}

type Failure = RequestError | SerializedError;

const answerOf = (error: Failure): { status?: number; body: SessionRefusal } => {
  const response = 'response' in error ? error.response : undefined;
  const body = typeof response?.data === 'object' && response.data !== null ? response.data : {};
  return { status: response?.status, body };
};

export const toSessionStartError = (error: Failure): SessionStartError => {
  const { status, body } = answerOf(error);
  return { status, sessionId: body.sessionId, message: body.message, errorType: body.errorType };
};

export const toSessionEndError = (error: Failure): SessionEndError => {
  const { status, body } = answerOf(error);
  return { status, message: body.message };
};

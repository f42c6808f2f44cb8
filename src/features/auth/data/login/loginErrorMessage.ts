import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { toRequestError } from '@/app/cache/RequestError';
import type { Translate } from '@/app/localisation/texts';

import { hasNoAnswer } from './hasNoAnswer';
import type { LoginFailure } from './logIn';

const statusOf = (error: unknown): number => toRequestError(error).response?.status ?? NaN;

/** The server has not looked at the entry: it waited too long, or was asked too often. */
export const wasTurnedAway = (error: unknown): boolean => [408, 429].includes(statusOf(error));

/** Not so a success without a token, as a hotel's network gives it, nor the answer of a broken server. */
const isRefusal = ({ error, isRefused }: LoginFailure): boolean =>
  isRefused && !hasNoAnswer(error) && !(statusOf(error) < 400 || statusOf(error) >= 500);

/** Only then can anybody say that a password or a code was wrong. */
export const isWrongEntry = (failure: LoginFailure): boolean => isRefusal(failure) && !wasTurnedAway(failure.error);

/** Of a refusal, the backend's own words go first. */
export const loginErrorMessage = (failure: LoginFailure, t: Translate): string => {
  const words = isRefusal(failure) && getResponseErrorMessage(failure.error)?.message;
  return words || t(isWrongEntry(failure) ? 'message:error.invalid-user-credentials' : 'login:login-link-error');
};

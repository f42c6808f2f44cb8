import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { toRequestError } from '@/app/cache/RequestError';
import type { Translate } from '@/app/localisation/texts';

import { hasNoAnswer } from './hasNoAnswer';
import type { LoginFailure } from './logIn';

const statusOf = (error: unknown): number => toRequestError(error).response?.status ?? NaN;

/** The server didn't check the password or code: it waited too long, or was asked too often. */
export const wasTurnedAway = (error: unknown): boolean => [408, 429].includes(statusOf(error));

/** Whether the backend has refused the user. A hotel's network may answer too, without a token: no refusal. */
const isRefusal = ({ error, isRefused }: LoginFailure): boolean =>
  isRefused && !hasNoAnswer(error) && !(statusOf(error) < 400 || statusOf(error) >= 500);

/** Whether the password or code was wrong. */
export const isWrongEntry = (failure: LoginFailure): boolean => isRefusal(failure) && !wasTurnedAway(failure.error);

/** If the backend has refused the user, its own words go first. */
export const loginErrorMessage = (failure: LoginFailure, t: Translate): string => {
  const words = isRefusal(failure) && getResponseErrorMessage(failure.error)?.message;
  return words || t(isWrongEntry(failure) ? 'message:error.invalid-user-credentials' : 'login:login-link-error');
};

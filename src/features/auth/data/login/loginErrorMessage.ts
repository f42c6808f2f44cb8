import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { isRecord } from '@/app/cache/isRecord';
import type { Translate } from '@/app/localisation/texts';

import { hasNoAnswer } from './hasNoAnswer';
import type { LoginFailure } from './logIn';

/** Also a success without a token, as a hotel's network gives it. */
const isServerFault = (error: unknown): boolean => {
  const status = isRecord(error) && isRecord(error.response) ? Number(error.response.status) : NaN;
  return status < 400 || status >= 500;
};

/** Without an answer, or from a broken server, nobody can say that a password or a code was wrong. */
export const isWrongEntry = ({ error, isRefused }: LoginFailure): boolean =>
  isRefused && !hasNoAnswer(error) && !isServerFault(error);

/** Of a refusal, the backend's own words go first. */
export const loginErrorMessage = (failure: LoginFailure, t: Translate): string => {
  if (!isWrongEntry(failure)) return t('login:login-link-error');
  return getResponseErrorMessage(failure.error)?.message || t('message:error.invalid-user-credentials');
};

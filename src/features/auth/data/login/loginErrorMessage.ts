import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import type { Translate } from '@/app/localisation/texts';

import type { LoginFailure } from './logIn';

const hasNoAnswer = (error: unknown): boolean =>
  typeof error === 'object' && error !== null && 'code' in error && !('response' in error && error.response);

/** The backend's own words go first. Without any answer nobody can say that the password was wrong. */
export const loginErrorMessage = ({ error, isRefused }: LoginFailure, t: Translate): string => {
  if (!isRefused || hasNoAnswer(error)) return t('login:login-link-error');
  return getResponseErrorMessage(error)?.message || t('message:error.invalid-user-credentials');
};

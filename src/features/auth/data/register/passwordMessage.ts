/*
 * Checks a password against the operator's policy and words what is still wanted as one translated
 * sentence. The broken rules are gathered first, in a fixed order, and then joined into a list.
 */
import type { Translate } from '@/app/localisation/texts';
import type { GlobalSettings } from '@/backend_client';

export type PasswordPolicy = NonNullable<GlobalSettings['auth']>['passwordPolicy'];

const MIN_PASSWORD_LENGTH = 6;

/**
 * Four ranges of ASCII punctuation. The backtick, the tilde, the space and accented letters lie
 * outside them and don't count.
 */
const SPECIAL_CHARACTER = /[!-/:-@[-_{-}]/;

const brokenRules = (password: string, policy: PasswordPolicy, t: Translate): string[] => {
  const { useCapitalLetters, useDigits, useSpecialCharacters } = policy ?? {};
  // Null and undefined both fall back to 6, but a length of 0 is kept and switches this rule off.
  const passwordLength = policy?.passwordLength ?? MIN_PASSWORD_LENGTH;
  const hasBothCases = /[a-z]/.test(password) && /[A-Z]/.test(password);
  return [
    password.length < passwordLength && t('message:error.password-policy.password-length', { passwordLength }),
    useCapitalLetters && !hasBothCases && t('message:error.password-policy.use-capital-letters'),
    useDigits && !/[0-9]/.test(password) && t('message:error.password-policy.use-digits'),
    useSpecialCharacters &&
      !SPECIAL_CHARACTER.test(password) &&
      t('message:error.password-policy.use-special-characters'),
  ].filter((rule) => typeof rule === 'string');
};

/** What the operator still wants of a password, in one sentence; null for a good one. */
export const passwordMessage = (password: string, policy: PasswordPolicy, t: Translate): string | null => {
  const rules = brokenRules(password, policy, t);
  const last = rules.pop();
  if (last === undefined) return null;
  // `pop` has taken the last rule out, so three broken rules read "A, B and C.", while a single
  // one stands alone without a full stop.
  const list = rules.length ? `${rules.join(', ')} ${t('message:error.password-policy.and')} ${last}.` : last;
  return `${t('message:error.password-policy.password-must-be')} ${list}`;
};

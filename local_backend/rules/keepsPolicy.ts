import type { Operator } from '../world/Operator';

/** Whether the operator accepts this new password. */
export const keepsPolicy = (password: string, { global }: Operator): boolean => {
  const { passwordLength, useCapitalLetters, useDigits, useSpecialCharacters } = global.auth?.passwordPolicy ?? {};
  return (
    password.length >= (passwordLength ?? 6) &&
    (!useCapitalLetters || (/\p{Ll}/u.test(password) && /\p{Lu}/u.test(password))) &&
    (!useDigits || /\d/.test(password)) &&
    (!useSpecialCharacters || /[^A-Za-z\d]/.test(password))
  );
};

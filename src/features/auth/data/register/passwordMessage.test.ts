/*
 * Checks the sentence about a weak password, from a single broken rule to a list of four, and null
 * once nothing is broken. Rules that are null, false or absent ask for nothing, while an absent
 * length still means 6.
 */
import { t } from '@/app/localisation/texts';

import { passwordMessage } from './passwordMessage';

const strict = { passwordLength: 8, useCapitalLetters: true, useDigits: true, useSpecialCharacters: true };

// "Ab1`~~~~" fails only for its special character, as neither the backtick nor the tilde counts as
// one, while the brace in "Ab1}5678" does.
test.each([
  ['12345', undefined, 'Password must include at least 6 characters'],
  ['12345', { passwordLength: null }, 'Password must include at least 6 characters'],
  ['123456', undefined, null],
  ['123456', { useCapitalLetters: null, useDigits: false }, null],
  ['Abcdefg!', { useDigits: true }, 'Password must include at least 1 digit'],
  ['ABCDEF', { useCapitalLetters: true }, 'Password must include UPPER & lower case letters'],
  ['Ab1`~~~~', strict, 'Password must include at least 1 special character (e.g., @, #, !)'],
  ['a!', strict, 'Password must include at least 8 characters, UPPER & lower case letters and at least 1 digit.'],
  [
    'abc',
    strict,
    'Password must include at least 8 characters, UPPER & lower case letters, at least 1 digit and at least 1 special character (e.g., @, #, !).',
  ],
  ['Ab1}5678', strict, null],
])('%s under %j: %s', (password, policy, message) => {
  expect(passwordMessage(password, policy, t)).toBe(message);
});

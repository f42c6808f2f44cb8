/*
 * Checks how phone numbers are shown without their dialling code, completed for sending, matched
 * to a country and reformatted during typing.
 */
import {
  appendCountryCodeIfAbsent,
  editPhoneInput,
  extractPhoneCodeFromCountry,
  formatPhoneInput,
  isPhoneNumberOf,
  removeCountryCode,
} from './phoneNumbers';

test.each([
  ['+359 88 812 3456', '88 812 3456'],
  ['+359888123456', '888123456'],
  ['+3598', '8'],
  ['+3', '+3'],
  ['088 812 3456', '088 812 3456'],
  ['', ''],
])('"%s" shows as "%s" beside its dialling code', (number, shown) => {
  // "+3" isn't a whole dialling code yet, so nothing is cut; "+3598" already holds 359 and leaves
  // "8".
  expect(removeCountryCode(number)).toBe(shown);
});

test.each([
  ['088 812 3456', 'BG', '+359888123456'],
  ['88 812 3456', 'BG', '+359888123456'],
  ['+44 7911 123456', 'BG', '+44 7911 123456'],
  ['06 1234 5678', 'IT', '+390612345678'],
  ['1', 'GB', '+441'],
  ['0888123456', 'All Other', '0888123456'],
])('"%s" in %s is sent as "%s"', (number, country, sent) => {
  // Italian numbers keep their leading zero, Bulgarian ones lose it. "1" is too short to parse, so
  // the code is simply put in front; "All Other" has no code, and its number stays as it is.
  expect(appendCountryCodeIfAbsent(number, extractPhoneCodeFromCountry(country))).toBe(sent);
});

test.each([
  ['088 812 3456', 'BG', true],
  ['+359888123456', 'BG', true],
  ['+447911123456', 'BG', false],
  ['088 812', 'BG', false],
  ['604 555 0123', 'US', true],
  ['number', 'BG', false],
])('"%s" belongs to %s: %s', (number, country, belongs) => {
  // A number's own "+44" outweighs the default code 359, so it doesn't belong to BG.
  expect(isPhoneNumberOf(number, country)).toBe(belongs);
});

test('numbers are grouped while they are typed', () => {
  expect(formatPhoneInput('0888123456', 'BG')).toBe('088 812 3456');
  expect(formatPhoneInput('0888123456', '')).toBe('0888123456');
});

test.each([
  ['', '+43 664 1234567', 'DE', '664 1234567', 'AT'],
  ['', '(+43) 664 1234567', 'DE', '664 1234567', 'AT'],
  ['', '\u202A+43 664 1234567\u202C', 'DE', '664 1234567', 'AT'],
  ['+', '+4', 'DE', '+4', 'DE'],
  ['+4', '+44', 'DE', '', 'GB'],
  ['+', '+1', 'CA', '', 'CA'],
  ['(213)', '(213', 'US', '21', 'US'],
  ['(213) 373-4', '(213) 3734', 'US', '(213) 374', 'US'],
  ['+', '', 'DE', '', 'DE'],
])('"%s" edited to "%s" under %s is "%s" under %s', (shown, typed, chosen, number, country) => {
  // "(213)" losing its bracket has the same digits as before, so the 3 goes too and "21" remains.
  // "+1" under CA keeps CA, although other countries share that code.
  expect(editPhoneInput(shown, typed, chosen)).toEqual({ number, country });
});

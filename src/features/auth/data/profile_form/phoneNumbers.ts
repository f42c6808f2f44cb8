import {
  AsYouType,
  getCountryCallingCode,
  isSupportedCountry,
  parsePhoneNumberFromString,
  type CountryCode as PhoneCountry,
} from 'libphonenumber-js';
import numberPlans from 'libphonenumber-js/min/metadata';

/** The country's code if its phone numbers are known, else null. */
export const asPhoneCountry = (country: string | null | undefined): PhoneCountry | null =>
  country && isSupportedCountry(country) ? country : null;

/** "BG" → "+359"; "" for a country without a code. */
export const extractPhoneCodeFromCountry = (country: string): string => {
  const known = asPhoneCountry(country);
  return known ? `+${getCountryCallingCode(known)}` : '';
};

/** The country that a number belongs to; `undefined` for a number without a dialling code. */
export const getParsedPhoneNumber = (number: string): { country?: string } => ({
  country: parsePhoneNumberFromString(number)?.country,
});

/** "+359 88 812 3456" → "88 812 3456", also while it is being typed. */
export const removeCountryCode = (number: string): string => {
  const typed = new AsYouType();
  typed.input(number);
  const code = typed.getCallingCode();
  return code && number.startsWith(`+${code}`) ? number.slice(code.length + 1).trim() : number;
};

/** Formats what the user types as numbers are written in the country. */
export const formatPhoneInput = (typed: string, country: string): string =>
  new AsYouType(asPhoneCountry(country) ?? undefined).input(typed);

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Deletes the digit before a deleted bracket or space: the formatter would put those back at once. */
const afterDeletion = (shown: string, typed: string): string => {
  if (typed.length >= shown.length || digitsOf(typed) !== digitsOf(shown)) return typed;
  const changed = typed.split('').findIndex((character, index) => character !== shown[index]);
  const cut = changed === -1 ? typed.length : changed;
  return typed.slice(0, cut).replace(/\d\D*$/, '') + typed.slice(cut);
};

/** A pasted number may have its dialling code in brackets, or behind invisible marks. */
const withCodeFirst = (typed: string): string =>
  typed.replace(/^[^\d+＋]*[+＋](.*)/s, (_, rest: string) => `+${digitsOf(rest)}`);

/** The field and its country after an edit. A typed dialling code moves out of the number and chooses the country. */
export const editPhoneInput = (shown: string, typed: string, country: string): { number: string; country: string } => {
  const number = formatPhoneInput(withCodeFirst(afterDeletion(shown, typed)), country);
  const read = new AsYouType();
  read.input(number);
  const code = read.getCallingCode();
  if (!code) return { number, country };
  const isOwn = extractPhoneCodeFromCountry(country) === `+${code}`;
  const named = isOwn ? country : (read.getCountry() ?? numberPlans.country_calling_codes[code]?.[0]);
  return named ? { number: removeCountryCode(number), country: named } : { number, country };
};

/** "088 812 3456" and "+359" → "+359888123456": the zero that is only dialled at home goes. */
export const appendCountryCodeIfAbsent = (number: string, code: string): string => {
  if (!code || number.startsWith('+')) return number;
  return parsePhoneNumberFromString(number, { defaultCallingCode: code.slice(1) })?.number ?? `${code}${number}`;
};

/** Whether a number fits the country's dialling code, which other countries may share. */
export const isPhoneNumberOf = (number: string, country: string): boolean => {
  const code = extractPhoneCodeFromCountry(country);
  const parsed = parsePhoneNumberFromString(number, { defaultCallingCode: code.slice(1) });
  return parsed?.isValid() === true && `+${parsed.countryCallingCode}` === code;
};

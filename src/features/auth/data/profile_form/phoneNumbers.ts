import {
  AsYouType,
  getCountryCallingCode,
  isSupportedCountry,
  parsePhoneNumberFromString,
  type CountryCode as PhoneCountry,
} from 'libphonenumber-js';

/** The country's code when numbers of it are known. */
export const asPhoneCountry = (country: string | null | undefined): PhoneCountry | null =>
  country && isSupportedCountry(country) ? country : null;

/** "BG" → "+359"; "" for a country without a code. */
export const extractPhoneCodeFromCountry = (country: string): string => {
  const known = asPhoneCountry(country);
  return known ? `+${getCountryCallingCode(known)}` : '';
};

/** Without a country the number can't be placed. */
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

/** What the user types, as numbers are written in the country. */
export const formatPhoneInput = (typed: string, country: string): string =>
  new AsYouType(asPhoneCountry(country) ?? undefined).input(typed);

/** "088 812 3456" and "+359" → "+359888123456": the zero that is only dialled at home goes. */
export const appendCountryCodeIfAbsent = (number: string, code: string): string => {
  if (!code || number.startsWith('+')) return number;
  return parsePhoneNumberFromString(number, { defaultCallingCode: code.slice(1) })?.number ?? `${code}${number}`;
};

/** Countries may share a code; a number of any of them will do. */
export const isPhoneNumberOf = (number: string, country: string): boolean => {
  const code = extractPhoneCodeFromCountry(country);
  const parsed = parsePhoneNumberFromString(number, { defaultCallingCode: code.slice(1) });
  return parsed?.isValid() === true && `+${parsed.countryCallingCode}` === code;
};

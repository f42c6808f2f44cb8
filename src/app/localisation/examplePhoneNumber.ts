import { getExampleNumber, isValidPhoneNumber, parsePhoneNumberFromString } from 'libphonenumber-js';
import examples from 'libphonenumber-js/mobile/examples';

/** An example of how numbers of the same country are written; null for a right number, "" for an unknown country. */
export const examplePhoneNumber = (number: string): string | null => {
  if (isValidPhoneNumber(number)) return null;
  const country = parsePhoneNumberFromString(number)?.country;
  return (country && getExampleNumber(country, examples)?.formatInternational()) ?? '';
};

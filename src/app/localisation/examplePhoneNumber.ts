import { getExampleNumber, isValidPhoneNumber, parsePhoneNumberFromString } from 'libphonenumber-js';
import examples from 'libphonenumber-js/mobile/examples';

/** How numbers of the same country are written from abroad; null for one that is right, "" when its country is unknown. */
export const examplePhoneNumber = (number: string): string | null => {
  if (isValidPhoneNumber(number)) return null;
  const country = parsePhoneNumberFromString(number)?.country;
  return (country && getExampleNumber(country, examples)?.formatInternational()) ?? '';
};

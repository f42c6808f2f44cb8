import { getCountries } from 'libphonenumber-js';

import englishNames from './englishCountryNames.json';
import { extractPhoneCodeFromCountry } from './phoneNumbers';

export interface PhoneCountry {
  /** "DE" */
  country: string;
  /** "+49" */
  phoneCode: string;
  /** The name by which a search finds the country. */
  name: string;
}

/** Browsers know the countries in every language, phones in English only. */
const nameIn = (language: string) => {
  // oxlint-disable-next-line no-restricted-properties
  const names = 'DisplayNames' in Intl ? new Intl.DisplayNames([language, 'en'], { type: 'region' }) : undefined;
  return (country: keyof typeof englishNames): string => names?.of(country) ?? englishNames[country];
};

/** Every country with a dialling code, the lowest code first. */
export const phoneCountries = (language: string): PhoneCountry[] => {
  const nameOf = nameIn(language);
  return getCountries()
    .map((country) => ({
      country,
      phoneCode: extractPhoneCodeFromCountry(country),
      name: nameOf(country),
    }))
    .sort((one, other) => Number(one.phoneCode) - Number(other.phoneCode));
};

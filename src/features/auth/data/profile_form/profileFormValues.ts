import type { Country, Profile } from '@/backend_client';
import { OperatorStorage } from '@/features/operator_country/data/state/OperatorStorage';

import {
  appendCountryCodeIfAbsent,
  asPhoneCountry,
  extractPhoneCodeFromCountry,
  getParsedPhoneNumber,
} from './phoneNumbers';

type FormValues = Readonly<Record<string, unknown>>;

/** Forms know empty fields as absent ones. */
export const getFieldsDefaultValues = <Values extends object>(
  values: Values,
): { [Name in keyof Values]?: NonNullable<Values[Name]> } =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== null)) as {
    [Name in keyof Values]?: NonNullable<Values[Name]>;
  };

/** The country that was chosen before signing in, when the form offers it. */
export const getOperatorCountry = (countries: readonly Country[] = []): string => {
  const stored = OperatorStorage.getOperatorCountry();
  return countries.find(({ key }) => key === stored)?.key ?? '';
};

/** The country whose dialling code stands before the number at first. */
export const getInitialPhoneCountry = (
  { phone, country }: Pick<Profile, 'phone' | 'country'>,
  operatorCountry: string,
): string => {
  if (phone) return getParsedPhoneNumber(phone).country ?? '';
  return country || (asPhoneCountry(operatorCountry) ?? '');
};

/** Another country has other states; back in the stored one, the stored state holds again. */
export const stateAfterCountryChange = (
  chosen: string,
  { country, state }: Pick<Profile, 'country' | 'state'>,
): string => (chosen === country ? (state ?? '') : '');

/**
 * What a save sends. The form empties the number whenever another dialling code is chosen; unless the user then typed
 * one, the stored number is not touched.
 */
export const profileChange = (
  values: FormValues,
  { phoneCountry, isPhoneTouched }: { phoneCountry: string; isPhoneTouched: boolean },
): Record<string, unknown> => {
  const { phone, ...others } = values;
  if (typeof phone === 'string' && phone !== '') {
    return { ...others, phone: appendCountryCodeIfAbsent(phone, extractPhoneCodeFromCountry(phoneCountry)) };
  }
  return isPhoneTouched ? values : others;
};

import { changedMembers } from '@/app/cache/changedMembers';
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

interface PhoneField {
  /** Whose dialling code stands before the number. */
  phoneCountry: string;
  /** The user has typed in it since another code emptied it. */
  isPhoneTouched: boolean;
}

/**
 * What a save sends: what the user has changed since the form began. Anything more would undo what was saved on another
 * device meanwhile. A number that only another dialling code has emptied isn't their change either.
 */
export const profileChange = (
  values: FormValues,
  beginning: object,
  { phoneCountry, isPhoneTouched }: PhoneField,
): Record<string, unknown> => {
  const { phone, ...others } = values;
  const stored: FormValues = { ...beginning };
  const change = changedMembers(others, stored);
  if (typeof phone === 'string' && phone !== '') {
    if (phone === stored['phone']) return change;
    return { ...change, phone: appendCountryCodeIfAbsent(phone, extractPhoneCodeFromCountry(phoneCountry)) };
  }
  return isPhoneTouched ? { ...change, phone } : change;
};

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

/** Leaves out the fields that are null: to a form, an empty field is a missing one. */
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

/** The state is emptied for another country, and comes back with the stored country. */
export const stateAfterCountryChange = (
  chosen: string,
  { country, state }: Pick<Profile, 'country' | 'state'>,
): string => (chosen === country ? (state ?? '') : '');

interface PhoneField {
  /** The country whose dialling code stands before the number. */
  phoneCountry: string;
  /** Whether the user has typed a number since another dialling code has emptied the field. */
  isPhoneTouched: boolean;
}

/** What the user has changed. A number that was emptied by another dialling code isn't the user's change. */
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

/**
 * A profile is saved whole. What the user has left alone goes out as the profile has it by now: it may have been changed
 * on another device.
 */
export const profilePayload =
  (change: FormValues) =>
  (profile: Profile | undefined): Partial<Profile> => ({ ...getFieldsDefaultValues(profile ?? {}), ...change });

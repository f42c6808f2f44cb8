import { useEffect, useRef, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { type ISchema, lazy, object } from 'yup';

import type { ResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import type { Country, Profile, ProfileFields } from '@/backend_client';
import { isFieldRequired } from '@/features/profile/data/isFieldRequired';
import { useAppForm } from '@/shared/forms/useAppForm';

import {
  type FieldTypes,
  fieldsOfForm,
  getFieldsValidation,
  isFieldShown,
} from '../../data/profile_form/getFieldsValidation';
import {
  getFieldsDefaultValues,
  getInitialPhoneCountry,
  getOperatorCountry,
  profileChange,
  stateAfterCountryChange,
} from '../../data/profile_form/profileFormValues';

export type DetailsValues = Record<string, unknown>;
export type ProfileData = Profile & ProfileFields;

interface Options {
  profileData: ProfileData;
  countries: readonly Country[] | undefined;
  ssoCollectedFields?: readonly string[];
  fieldErrors: ResponseErrorMessage['fieldErrors'];
}

/** What a text field of the form holds. */
export const asText = (value: unknown): string => (typeof value === 'string' ? value : '');

const isFilled = (value: unknown): boolean => Boolean(typeof value === 'string' ? value.trim() : value);

/** The form's first values. They are taken once: a profile that is read again doesn't change them. */
const beginning = (profileData: ProfileData, countries: Options['countries']) => {
  const types: FieldTypes = fieldsOfForm(profileData);
  const shownFields = Object.keys(types).filter((name) => isFieldShown(types[name]));
  const operatorCountry = getOperatorCountry(countries);
  const storedPhoneCountry = getInitialPhoneCountry(profileData, operatorCountry);
  const country = profileData.country || operatorCountry;
  const phoneCountry = profileData.country || !country ? storedPhoneCountry : country;
  const values: DetailsValues = {
    ...Object.fromEntries(shownFields.map((name) => [name, ''])),
    ...getFieldsDefaultValues(profileData),
    country,
    state: country === '' ? (profileData.state ?? '') : stateAfterCountryChange(country, profileData),
    phone: phoneCountry === storedPhoneCountry ? (profileData.phone ?? '') : '',
  };
  const stored: DetailsValues = { ...profileData };
  return { profile: profileData, stored, types, shownFields, storedPhoneCountry, phoneCountry, values };
};

/** The form of a profile. A chosen country sets the state and the dialling code, and a new code empties the number. */
export const useDetailsForm = ({ profileData, countries, ssoCollectedFields = [], fieldErrors }: Options) => {
  const [start] = useState(() => beginning(profileData, countries));
  const [phoneCountry, setPhoneCountry] = useState(start.phoneCountry);
  const isPhoneTouched = useRef(false);
  /** Fields that the single sign-on has filled. Those that it left empty, or another country has emptied, stay open. */
  const lockedIn = (values: DetailsValues) =>
    ssoCollectedFields.filter((name) => isFilled(values[name]) && values[name] === start.stored[name]);
  const form = useAppForm<DetailsValues>({
    schema: lazy((values: DetailsValues) =>
      object(getFieldsValidation(start.types, phoneCountry, lockedIn(values))),
    ) as ISchema<DetailsValues>,
    defaultValues: start.values,
    mode: 'onChange',
    shouldFocusError: false,
    fieldErrors,
  });

  // A number typed with its dialling code changes `phoneCountry`, but was still checked against the last one.
  useEffect(() => {
    if (isPhoneTouched.current) void form.trigger('phone');
  }, [form, phoneCountry]);

  /** Sets a value for the user. That alone is no change to save, and no error. */
  const fill = (name: string, value: string) => {
    form.setValue(name, value);
    form.clearErrors(name);
  };

  const choosePhoneCountry = (chosen: string) => {
    setPhoneCountry(chosen);
    if (chosen === phoneCountry || chosen === start.storedPhoneCountry) return;
    isPhoneTouched.current = false;
    fill('phone', '');
  };

  const chooseCountry = (chosen: string) => {
    fill('state', stateAfterCountryChange(chosen, start.profile));
    if (chosen !== start.profile.country) choosePhoneCountry(chosen);
  };

  const values = useWatch({ control: form.control });
  // The operator's country is only proposed: it has to be saved also by who has nothing else to change.
  const isCountryUnsaved =
    isFieldRequired(start.types['country']) && !start.profile.country && values['country'] !== '';
  return {
    form,
    isUnsaved: form.formState.isDirty || isCountryUnsaved,
    types: start.types,
    shownFields: start.shownFields,
    lockedFields: lockedIn(values),
    country: asText(values['country']),
    chooseCountry,
    phoneCountry,
    choosePhoneCountry,
    touchPhone: () => {
      isPhoneTouched.current = true;
    },
    changeIn: (values: DetailsValues) =>
      profileChange(Object.fromEntries(start.shownFields.map((name) => [name, values[name]])), start.profile, {
        phoneCountry,
        isPhoneTouched: isPhoneTouched.current,
      }),
  };
};

export type DetailsFormState = ReturnType<typeof useDetailsForm>;

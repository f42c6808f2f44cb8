import { electronicFormatIBAN, isValidIBAN } from 'ibantools';
import { string, type StringSchema } from 'yup';

import { t } from '@/app/localisation/texts';
import { type ProfileFields, ProfileFieldTypeEnum } from '@/backend_client';
import { isFieldRequired } from '@/features/profile/data/isFieldRequired';

import { isPhoneNumberOf } from './phoneNumbers';

export const FieldType = ProfileFieldTypeEnum;

/** How much the operator wants each field, in the order of the form. */
export type FieldTypes = Readonly<Record<string, string | undefined>>;

/** The form's fields, without the one entry of the record that isn't a field. */
export const fieldsOfForm = ({ fields }: ProfileFields): FieldTypes => {
  const { limitChargingWhenProfileIncomplete: _, ...types } = fields;
  return types;
};

export const isFieldShown = (type: string | undefined): boolean => type === FieldType.Enabled || isFieldRequired(type);

const getPhoneNumberValidation = (country: string): StringSchema =>
  string().test({
    name: 'phone-number',
    message: () => t('message:error.phone'),
    test: (number) => !number || isPhoneNumberOf(number, country),
  });

const getIbanValidation = (): StringSchema =>
  string().test({
    name: 'iban',
    message: () => t('message:error.iban'),
    test: (iban) => !iban || isValidIBAN(electronicFormatIBAN(iban) ?? ''),
  });

const typeRule = (name: string, phoneCountry: string | undefined): StringSchema => {
  if (name === 'email') return string().email(() => t('profile:errors.email'));
  if (name === 'phone' && phoneCountry) return getPhoneNumberValidation(phoneCountry);
  if (name === 'iban') return getIbanValidation();
  return string();
};

/** The rules of the form's fields. Hidden ones and the single sign-on's have none: users can't correct them. */
export const getFieldsValidation = (
  types: FieldTypes,
  phoneCountry?: string,
  ssoCollectedFields: readonly string[] = [],
): Record<string, StringSchema> =>
  Object.fromEntries(
    Object.entries(types)
      .filter(([name, type]) => type !== FieldType.Disabled && !ssoCollectedFields.includes(name))
      .map(([name, type]) => {
        const rule = typeRule(name, phoneCountry);
        return [name, isFieldRequired(type) ? rule.required() : rule];
      }),
  );

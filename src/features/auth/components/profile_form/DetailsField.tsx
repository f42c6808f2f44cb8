import { FormInput } from '@/shared/forms/FormInput';

import { CountryField } from './CountryField';
import type { DetailsFieldProps } from './DetailsFieldProps';
import { PhoneField } from './PhoneField';
import { StateField } from './StateField';
import { textFields } from './textFields';

/** The control for one of the operator's fields; names that the app doesn't know get a plain text field. */
export const DetailsField = ({ name, ...field }: DetailsFieldProps & { name: string }) => {
  if (name === 'phone') return <PhoneField {...field} />;
  if (name === 'country') return <CountryField {...field} />;
  if (name === 'state') return <StateField {...field} />;
  const { details, label, disabled, next, formControlRef } = field;
  return <FormInput {...textFields[name]} {...{ name, label, disabled, next, formControlRef }} form={details.form} />;
};

import { useFormState } from 'react-hook-form';
import type { ViewProps } from 'react-native';
import { object, type ObjectSchema } from 'yup';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert } from '@/design_system';
import { FieldType, getFieldsValidation } from '@/features/auth/data/profile_form/getFieldsValidation';
import { emailField } from '@/shared/forms/emailField';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useAppForm } from '@/shared/forms/useAppForm';

export interface SepaTransferDetails {
  iban: string;
  name: string;
  email: string;
}

interface Props extends ViewProps {
  /** Further presses are ignored until the returned promise has settled. */
  onSubmit: (details: SepaTransferDetails) => unknown;
  isLoading?: boolean;
  error?: { message?: string };
  buttonText?: string;
}

const { Required } = FieldType;
const schema = object(getFieldsValidation({ iban: Required, name: Required, email: Required }));

const FIELDS = [
  { name: 'iban', next: 'name', autoCapitalize: 'characters' },
  { name: 'name', next: 'email', autoComplete: 'name' },
  { name: 'email', ...emailField },
] as const;

/** The form for the account of a direct debit: for one payment, or for all to come. */
export const PayWithSepaBankTransferForm = ({ onSubmit, isLoading, error, buttonText, ...view }: Props) => {
  const { t } = useTranslation();
  const form = useAppForm<SepaTransferDetails>({
    schema: schema as unknown as ObjectSchema<SepaTransferDetails>,
    defaultValues: { iban: '', name: '', email: '' },
    mode: 'onChange',
  });
  const { isDirty, errors } = useFormState({ control: form.control });

  return (
    <FormBody {...view}>
      <FormAlert message={error?.message} />
      {FIELDS.map((field) => (
        <FormInput
          key={field.name}
          form={form}
          label={`${t(`bank-transfer:sepa.${field.name}-field`)}*`}
          autoCorrect={false}
          disabled={isLoading}
          testID={field.name}
          {...field}
        />
      ))}
      <Alert type="info" title={t('bank-transfer:sepa.description-per-requirement')} />
      <SubmitButton
        form={form}
        disabled={!isDirty || Object.keys(errors).length > 0}
        isLoading={isLoading}
        loadingText={t('bank-transfer:sepa.pay-button-loading')}
        onPress={() => form.handleSubmit((details) => onSubmit(details))()}
      >
        {buttonText ?? t('bank-transfer:sepa.pay-button')}
      </SubmitButton>
    </FormBody>
  );
};

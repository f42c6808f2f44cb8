/*
 * Asks for the old password once and the new one twice, checks them against a schema and passes on
 * what the request needs. The outcome comes back through props: `isLoading` goes to the button,
 * the error's message to the alert and its field errors to the form. The last input's submit key
 * and the button share one handler, so both ways of sending go through the same validation.
 */
import type { ViewProps } from 'react-native';
import { object, string } from 'yup';

import type { ResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { PasswordChange } from '@/backend_client';
import { newPasswordFields } from '@/features/auth/data/register/newPasswordFields';
import { usePasswordRules } from '@/features/auth/data/register/usePasswordRules';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useAppForm } from '@/shared/forms/useAppForm';
import { FormPage } from '@/shared/forms/FormPage';

import { ChangePasswordFormTestID } from './testIds';

/**
 * View props beyond these three go to the form's body, not to the page around it.
 */
interface Props extends ViewProps {
  onSubmit: (change: PasswordChange) => Promise<void>;
  isLoading: boolean;
  error: ResponseErrorMessage | null;
}

export const ChangePasswordForm = ({ onSubmit, isLoading, error, ...view }: Props) => {
  const { t } = useTranslation();
  const { passwordRules } = usePasswordRules();
  // The rules for the new password come from `usePasswordRules`, so the schema is put together in
  // render and not once for the module. The keys of the default values must match the `name` and
  // `next` of the inputs below.
  const form = useAppForm({
    schema: object({ oldPassword: string().required(), ...newPasswordFields(passwordRules) }),
    defaultValues: { oldPassword: '', password: '', confirmedPassword: '' },
    fieldErrors: error?.fieldErrors,
  });
  // `confirmedPassword` exists only to catch typing errors, so it is dropped here and the caller
  // gets just the old and the new password.
  const submit = form.handleSubmit(({ oldPassword, password }) => onSubmit({ oldPassword, password }));
  // Spread into all three inputs, so they also share one testID: a test has to tell them apart by
  // order or by label.
  const secret = { form, secureTextEntry: true, testID: ChangePasswordFormTestID.InputField };

  return (
    <FormPage testID={ChangePasswordFormTestID.ChangePasswordForm}>
      <FormBody {...view}>
        <FormAlert message={error?.message} testID={ChangePasswordFormTestID.Alert} />
        <FormInput
          {...secret}
          name="oldPassword"
          next="password"
          label={t('password:label.oldPassword')}
          autoComplete="current-password"
        />
        <FormInput
          {...secret}
          name="password"
          next="confirmedPassword"
          label={t('password:label.password')}
          autoComplete="new-password"
        />
        <FormInput
          {...secret}
          name="confirmedPassword"
          label={t('password:label.again')}
          autoComplete="new-password"
          returnKeyType="go"
          onSubmitEditing={submit}
        />
        <SubmitButton
          form={form}
          leftIcon="lock-key"
          isLoading={isLoading}
          onPress={submit}
          testID={ChangePasswordFormTestID.Button}
        >
          {t('password:button')}
        </SubmitButton>
      </FormBody>
    </FormPage>
  );
};

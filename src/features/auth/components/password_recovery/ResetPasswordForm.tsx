import type { ViewProps } from 'react-native';
import { type InferType, object, string } from 'yup';

import { isMessageNonEmpty } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import { emailField } from '@/shared/forms/emailField';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useAppForm } from '@/shared/forms/useAppForm';
import { FormPage } from '@/shared/forms/FormPage';

import { newPasswordFields } from '../../data/register/newPasswordFields';
import { usePasswordRules } from '../../data/register/usePasswordRules';
import { ResetPasswordFormTestID } from './testIds';

const formSchema = (passwordRules: ReturnType<typeof usePasswordRules>['passwordRules']) =>
  object({
    email: string().required().email(),
    ...newPasswordFields(passwordRules),
  });

export type ResetPasswordValues = InferType<ReturnType<typeof formSchema>>;

interface Props extends ViewProps {
  onSubmit: (values: ResetPasswordValues) => Promise<void>;
  isLoading: boolean;
  /** The backend has refused the new password, or gave no answer. */
  isError: boolean;
  /** Set when the sign-in with the new password has failed. */
  errorLogin?: { message: string } | null;
}

export const ResetPasswordForm = ({ onSubmit, isLoading, isError, errorLogin, ...view }: Props) => {
  const { t } = useTranslation();
  const { passwordRules } = usePasswordRules();
  const form = useAppForm({
    schema: formSchema(passwordRules),
    defaultValues: { email: '', password: '', confirmedPassword: '' },
  });
  const submit = form.handleSubmit(onSubmit);
  const loginMessage =
    errorLogin && (isMessageNonEmpty(errorLogin.message) ? errorLogin.message : t('message:error.error'));
  const secret = {
    form,
    secureTextEntry: true,
    autoComplete: 'off',
    testID: ResetPasswordFormTestID.InputField,
  } as const;

  return (
    <FormPage testID={ResetPasswordFormTestID.ResetPasswordForm}>
      <FormBody {...view}>
        <FormAlert
          message={isError ? t('reset_password:error') : loginMessage}
          testID={ResetPasswordFormTestID.Alert}
        />
        <FormInput
          form={form}
          {...emailField}
          name="email"
          next="password"
          label={t('login:username')}
          disabled={isLoading}
        />
        <FormInput {...secret} name="password" next="confirmedPassword" label={t('password:label.password')} />
        <FormInput
          {...secret}
          name="confirmedPassword"
          label={t('password:label.again')}
          returnKeyType="go"
          onSubmitEditing={submit}
        />
        <SubmitButton
          form={form}
          leftIcon="lock-key"
          isLoading={isLoading}
          onPress={submit}
          testID={ResetPasswordFormTestID.Button}
        >
          {t('reset_password:button_label')}
        </SubmitButton>
      </FormBody>
    </FormPage>
  );
};

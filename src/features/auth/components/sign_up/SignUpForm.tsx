import { object, string } from 'yup';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppForm } from '@/shared/forms/useAppForm';

import { usePasswordRules } from '../../data/register/usePasswordRules';
import { SignInStepForm, type StepFormProps } from '../sign_in_page/SignInStepForm';

interface Props extends StepFormProps<{ password: string }> {
  /** False where the password is set elsewhere. */
  showPasswordField?: boolean;
}

export const SignUpForm = ({ error, showPasswordField = true, ...step }: Props) => {
  const { t } = useTranslation();
  const { passwordRules } = usePasswordRules();
  const form = useAppForm({
    schema: object({ password: showPasswordField ? passwordRules : string().defined() }),
    defaultValues: { password: '' },
    mode: 'onChange',
    fieldErrors: error?.fieldErrors,
  });
  // The backend may refuse the address too, which has no field here.
  const isShownAtField = Boolean(error?.fieldErrors?.password);
  return (
    <SignInStepForm
      {...step}
      form={form}
      error={isShownAtField ? null : error}
      field={
        showPasswordField && {
          name: 'password',
          'aria-label': t('login:password'),
          secureTextEntry: true,
          autoComplete: 'new-password',
          textContentType: 'newPassword',
        }
      }
      button={{
        leftIcon: 'user-plus',
        loadingText: t('register:button-register-loading'),
        children: t('register:button-register'),
      }}
    />
  );
};

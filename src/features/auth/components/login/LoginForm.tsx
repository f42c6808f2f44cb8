import { object, string } from 'yup';

import { useTranslation } from '@/app/localisation/useTranslation';
import { emailField } from '@/shared/forms/emailField';
import { useAppForm } from '@/shared/forms/useAppForm';

import { SignInStepForm, type StepFormProps } from '../sign_in_page/SignInStepForm';

export const LoginForm = (step: StepFormProps<{ email: string }>) => {
  const { t } = useTranslation();
  const form = useAppForm({
    schema: object({ email: string().required().email() }),
    defaultValues: { email: '' },
    fieldErrors: step.error?.fieldErrors,
  });
  return (
    <SignInStepForm
      {...step}
      form={form}
      field={{ ...emailField, name: 'email', 'aria-label': t('login:username') }}
      button={{
        leftIcon: 'sign-in',
        loadingText: t('login:button-login-loading'),
        children: t('login:button-continue'),
      }}
    />
  );
};

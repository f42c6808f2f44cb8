import { object, string } from 'yup';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppForm } from '@/shared/forms/useAppForm';

import { SignInStepForm, type StepFormProps } from '../sign_in_page/SignInStepForm';

export const WelcomeBackForm = (step: StepFormProps<{ password: string }>) => {
  const { t } = useTranslation();
  const form = useAppForm({
    schema: object({ password: string().required() }),
    defaultValues: { password: '' },
    fieldErrors: step.error?.fieldErrors,
  });
  return (
    <SignInStepForm
      {...step}
      form={form}
      field={{
        name: 'password',
        'aria-label': t('login:password'),
        secureTextEntry: true,
        autoComplete: 'current-password',
        textContentType: 'password',
      }}
      button={{
        leftIcon: 'sign-in',
        loadingText: t('login:button-login-loading'),
        children: t('login:button-login'),
      }}
    />
  );
};

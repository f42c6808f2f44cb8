import type { ViewProps } from 'react-native';
import { object, string } from 'yup';

import type { ResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import { emailField } from '@/shared/forms/emailField';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useAppForm } from '@/shared/forms/useAppForm';

interface Props extends ViewProps {
  onSubmit: (values: { email: string }) => Promise<void>;
  isLoading: boolean;
  error?: ResponseErrorMessage | null;
  errorTestId?: string;
  inputTestId?: string;
  buttonTestId?: string;
}

export const LoginForm = ({ onSubmit, isLoading, error, errorTestId, inputTestId, buttonTestId, ...view }: Props) => {
  const { t } = useTranslation();
  const form = useAppForm({
    schema: object({ email: string().required().email() }),
    defaultValues: { email: '' },
    fieldErrors: error?.fieldErrors,
  });
  const submit = form.handleSubmit(onSubmit);

  return (
    <FormBody {...view}>
      <FormAlert message={error?.message} testID={errorTestId} />
      <FormInput
        form={form}
        {...emailField}
        name="email"
        aria-label={t('login:username')}
        returnKeyType="go"
        onSubmitEditing={submit}
        disabled={isLoading}
        testID={inputTestId}
      />
      <SubmitButton
        form={form}
        leftIcon="sign-in"
        isLoading={isLoading}
        loadingText={t('login:button-login-loading')}
        onPress={submit}
        testID={buttonTestId}
      >
        {t('login:button-continue')}
      </SubmitButton>
    </FormBody>
  );
};

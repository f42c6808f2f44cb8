import { object, string } from 'yup';

import type { ResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useAppForm } from '@/shared/forms/useAppForm';

interface Props {
  onSubmit: (values: { password: string }) => void | Promise<void>;
  isLoading: boolean;
  error?: ResponseErrorMessage | null;
  inputTestId?: string;
  buttonTestId?: string;
}

export const WelcomeBackForm = ({ onSubmit, isLoading, error, inputTestId, buttonTestId }: Props) => {
  const { t } = useTranslation();
  const form = useAppForm({
    schema: object({ password: string().required() }),
    defaultValues: { password: '' },
    fieldErrors: error?.fieldErrors,
  });
  const submit = form.handleSubmit(onSubmit);

  return (
    <FormBody>
      <FormAlert message={error?.message} />
      <FormInput
        form={form}
        name="password"
        aria-label={t('login:password')}
        secureTextEntry
        autoComplete="current-password"
        textContentType="password"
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
        {t('login:button-login')}
      </SubmitButton>
    </FormBody>
  );
};

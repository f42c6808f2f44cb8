import type { ViewProps } from 'react-native';
import { object, string } from 'yup';

import type { ResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useAppForm } from '@/shared/forms/useAppForm';

import { usePasswordRules } from '../../data/register/usePasswordRules';

interface Props extends ViewProps {
  onSubmit: (values: { password: string }) => Promise<void>;
  isLoading: boolean;
  error: ResponseErrorMessage | null;
  inputTestId?: string;
  buttonTestId?: string;
  /** False where the password is set elsewhere. */
  showPasswordField?: boolean;
}

export const SignUpForm = ({
  onSubmit,
  isLoading,
  error,
  inputTestId,
  buttonTestId,
  showPasswordField = true,
  ...view
}: Props) => {
  const { t } = useTranslation();
  const { passwordRules } = usePasswordRules();
  const form = useAppForm({
    schema: object({ password: showPasswordField ? passwordRules : string().defined() }),
    defaultValues: { password: '' },
    mode: 'onChange',
    fieldErrors: error?.fieldErrors,
  });
  const submit = form.handleSubmit(onSubmit);
  // The backend may refuse the address too, which has no field here.
  const isShownAtField = Boolean(error?.fieldErrors?.password);

  return (
    <FormBody {...view}>
      <FormAlert message={isShownAtField ? null : error?.message} />
      {showPasswordField && (
        <FormInput
          form={form}
          name="password"
          aria-label={t('login:password')}
          secureTextEntry
          autoComplete="new-password"
          textContentType="newPassword"
          returnKeyType="go"
          onSubmitEditing={submit}
          disabled={isLoading}
          testID={inputTestId}
        />
      )}
      <SubmitButton
        form={form}
        leftIcon="user-plus"
        isLoading={isLoading}
        loadingText={t('register:button-register-loading')}
        onPress={submit}
        testID={buttonTestId}
      >
        {t('register:button-register')}
      </SubmitButton>
    </FormBody>
  );
};

import { object, string } from 'yup';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAuthNavigation } from '@/app/routes/useAppNavigation';
import { useLeave } from '@/app/routes/useLeave';
import { showAlert } from '@/platform/dialogs/showAlert';
import { emailField } from '@/shared/forms/emailField';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useAppForm } from '@/shared/forms/useAppForm';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';
import { useRefusal } from '@/shared/forms/useRefusal';

import { useForgotPasswordMutation } from '../../data/AuthEndpoints';

export const ForgottenPasswordContainer = () => {
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  const leave = useLeave(() => navigation.popTo('Login'));
  const [forgotPassword, { isLoading, error }] = useForgotPasswordMutation();
  const refusal = useRefusal(error);
  const form = useAppForm({
    schema: object({ email: string().required().email() }),
    defaultValues: { email: '' },
  });

  const submit = form.handleSubmit(async ({ email }) => {
    const { data } = await forgotPassword({ email });
    if (!data) return;
    showAlert(t('forgotten:done-alert.header'), t('forgotten:done-alert.text'));
    leave();
  });

  return (
    <ScreenContainerScrollView>
      <FormBody>
        <FormAlert message={refusal?.message} />
        <FormInput
          form={form}
          {...emailField}
          name="email"
          label={t('login:username')}
          returnKeyType="send"
          onSubmitEditing={submit}
          disabled={isLoading}
        />
        <SubmitButton form={form} isLoading={isLoading} onPress={submit}>
          {t('forgotten:submit')}
        </SubmitButton>
      </FormBody>
    </ScreenContainerScrollView>
  );
};

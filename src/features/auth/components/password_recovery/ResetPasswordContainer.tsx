import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { LoginGrantTypeEnum } from '@/backend_client';
import { useToast } from '@/design_system';

import { useResetPasswordMutation } from '../../data/AuthEndpoints';
import { useLogin } from '../../data/login/useLogin';
import { ResetPasswordForm, type ResetPasswordValues } from './ResetPasswordForm';
import { ResetPasswordContainerTestID } from './testIds';

/** Sets a new password with the code of an e-mail, and signs in with it. */
export const ResetPasswordContainer = ({ resetCode }: { resetCode?: string }) => {
  const { t } = useTranslation();
  const { showSuccessToast } = useToast();
  const [resetPassword, { isLoading, isError }] = useResetPasswordMutation();
  const { login, isLoading: isSigningIn, error } = useLogin();

  const submit = async ({ email, password, confirmedPassword }: ResetPasswordValues) => {
    const reset = await resetPassword({
      email,
      password,
      password_confirmation: confirmedPassword,
      token: resetCode,
    });
    if (reset.error) return;
    await login({ grantType: LoginGrantTypeEnum.Password, data: { email, password } });
    showSuccessToast(t('password:password_changed'), {
      props: { testID: ResetPasswordContainerTestID.SuccessToast },
    });
  };

  return (
    <View style={{ flex: 1 }} testID={ResetPasswordContainerTestID.ResetPasswordContainer}>
      <ResetPasswordForm onSubmit={submit} isLoading={isLoading || isSigningIn} isError={isError} errorLogin={error} />
    </View>
  );
};

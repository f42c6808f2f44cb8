import { View } from 'react-native';

import { mayHaveActed } from '@/app/cache/lost_answers/mayHaveActed';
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
    const { error: refusal } = await resetPassword({
      email,
      password,
      password_confirmation: confirmedPassword,
      token: resetCode,
    });
    if (refusal && !mayHaveActed(refusal)) return;
    const tell = () =>
      showSuccessToast(t('password:password_changed'), {
        props: { testID: ResetPasswordContainerTestID.SuccessToast },
      });
    if (!refusal) tell();
    // If the answer was lost, signing in with the new password shows whether it was accepted.
    const isSignedIn = await login({ grantType: LoginGrantTypeEnum.Password, data: { email, password } });
    if (refusal && isSignedIn) tell();
  };

  return (
    <View style={{ flex: 1 }} testID={ResetPasswordContainerTestID.ResetPasswordContainer}>
      <ResetPasswordForm onSubmit={submit} isLoading={isLoading || isSigningIn} isError={isError} errorLogin={error} />
    </View>
  );
};

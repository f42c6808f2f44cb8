import { useTranslation } from '@/app/localisation/useTranslation';
import { LoginGrantTypeEnum } from '@/backend_client';
import { Separator, Typography } from '@/design_system';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { canUseLoginLink, canUsePassword, getTitleTranslation } from '../../data/login/loginMethods';
import { useLogin } from '../../data/login/useLogin';
import { useLoginType } from '../../data/login/useLoginType';
import { ChangeEmailButton } from '../sign_in_page/ChangeEmailButton';
import { SignInPage } from '../sign_in_page/SignInPage';
import { ForgottenPasswordButton } from './ForgottenPasswordButton';
import { LoginLinkButton } from './LoginLinkButton';
import { WelcomeBackContainerTestIds } from './WelcomeBackContainerTestIds';
import { WelcomeBackForm } from './WelcomeBackForm';

export const WelcomeBackContainer = ({ email }: { email: string }) => {
  const { t } = useTranslation();
  const { login, isLoading, error, giveUp } = useLogin();
  const { loginType } = useLoginType();
  const hasPassword = canUsePassword(loginType);
  const hasLoginLink = canUseLoginLink(loginType);

  // Ends a running sign-in when the user goes on to the login link: its code would be refused as a second one.
  useFocusCallbacks({ onBlur: giveUp });

  const signIn = async ({ password }: { password: string }) => {
    await login({ grantType: LoginGrantTypeEnum.Password, data: { email, password } });
  };

  return (
    <SignInPage bottom={<ChangeEmailButton testID={WelcomeBackContainerTestIds.ChangeEmailButton} />}>
      <Typography type="h1" heading={1} testID={WelcomeBackContainerTestIds.Title}>
        {t(getTitleTranslation(hasPassword, hasLoginLink))}
      </Typography>
      {hasPassword && (
        <>
          <WelcomeBackForm
            onSubmit={signIn}
            isLoading={isLoading}
            error={error}
            inputTestId={WelcomeBackContainerTestIds.PasswordInput}
            buttonTestId={WelcomeBackContainerTestIds.SubmitButton}
          />
          <ForgottenPasswordButton email={email} />
        </>
      )}
      {hasPassword && hasLoginLink && (
        <>
          <Separator />
          <Typography textAlign="center">{t('login:continue-with-link')}</Typography>
        </>
      )}
      {hasLoginLink && <LoginLinkButton email={email} type={hasPassword ? 'secondary' : 'primary'} />}
    </SignInPage>
  );
};

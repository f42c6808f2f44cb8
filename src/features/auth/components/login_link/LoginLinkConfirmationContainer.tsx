import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { APP_STATE_ACTIVE } from '@/app/state/genericAppState';
import { useCurrentAppState } from '@/app/state/useCurrentAppState';
import { LoginGrantTypeEnum } from '@/backend_client';
import { Button, Typography, useTheme } from '@/design_system';
import { useCountdown } from '@/shared/countdown/useCountdown';
import { FormAlert } from '@/shared/forms/FormAlert';
import { getRemainingSeconds } from '@/shared/formatting/getRemainingSeconds';
import { useRefusal } from '@/shared/forms/useRefusal';

import { useCreateLoginLinkMutation } from '../../data/AuthEndpoints';
import { useLogin } from '../../data/login/useLogin';
import { useLoginType } from '../../data/login/useLoginType';
import type { CodeInputHandle } from '../code_input/CodeInput';
import { ChangeEmailButton } from '../sign_in_page/ChangeEmailButton';
import { SignInPage } from '../sign_in_page/SignInPage';
import { OneTimeCodePanel } from './OneTimeCodePanel';

/** The keyboard only opens once the screen has settled. */
const FOCUS_DELAY = 100;

/** Waits for the user to follow the link of the e-mail, or to type the code that came with it. */
export const LoginLinkConfirmationContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { email, createdAtLoginLink, lifetimeInMinutes } = useLoginType();
  const { login, error: failure, isWrong, isLoading, reset } = useLogin();
  const [createLoginLink, { isLoading: isSending, error }] = useCreateLoginLinkMutation();
  const isActive = useCurrentAppState().currentAppState === APP_STATE_ACTIVE;
  const codeInput = useRef<CodeInputHandle>(null);
  const [code, setCode] = useState('');
  const [hasExpired, setHasExpired] = useState(false);
  const {
    startCountdown,
    stopCountdown,
    unformattedTime: secondsLeft,
    remainingTime,
  } = useCountdown({ onCountdownFinished: () => setHasExpired(true) });

  useEffect(() => {
    const seconds = getRemainingSeconds(createdAtLoginLink, lifetimeInMinutes);
    // The code was used, but the sign-in failed after it: a new link can be sent at once.
    if (lifetimeInMinutes === 0) startCountdown(0);
    if (seconds === 0) return;
    startCountdown(seconds);
    const timer = setTimeout(() => codeInput.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [createdAtLoginLink, lifetimeInMinutes, isActive, startCountdown]);

  const tryCode = async (loginLinkCode: string) => {
    if (await login({ grantType: LoginGrantTypeEnum.Pin, loginLinkCode })) return stopCountdown();
    setCode(loginLinkCode.slice(0, -1));
    codeInput.current?.focus();
  };

  const sendAgain = async () => {
    if (!email) return;
    reset();
    setCode('');
    setHasExpired(false);
    await createLoginLink(email);
  };

  const refusal = useRefusal(error);
  const codeError = isWrong ? t('login:enterOtpCode.error') : failure?.message;

  return (
    <SignInPage>
      <FormAlert message={refusal?.message} />
      <View style={{ gap: theme.spacingS }}>
        <Typography type="h2" heading={1} textAlign="center">
          {t('verify:instructions-link')}
        </Typography>
        <Typography textAlign="center">{t('verify:link-expires', { expiryTime: remainingTime })}</Typography>
      </View>
      <OneTimeCodePanel
        ref={codeInput}
        value={code}
        setValue={setCode}
        onComplete={tryCode}
        disabled={secondsLeft === 0}
        isLoading={isLoading}
      />
      <FormAlert message={hasExpired ? t('login:enterOtpCode.remindToResend') : codeError} />
      <Button disabled={secondsLeft > 0} isLoading={isSending} onPress={sendAgain}>
        {t('verify:resend-login-link')}
      </Button>
      <ChangeEmailButton />
    </SignInPage>
  );
};

import { useEffect, useEffectEvent, useState } from 'react';

import { getResponseErrorMessage, isMessageNonEmpty } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import { ResendVerifyTypeEnum } from '@/backend_client';
import { Alert, useTheme } from '@/design_system';
import {
  ProfileCacheKeys,
  useResendCodeMutation,
  useVerifyProfileMutation,
} from '@/features/profile/data/ProfileEndpoints';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';
import { FormAlert } from '@/shared/forms/FormAlert';

import { hasNoAnswer } from '../../data/login/hasNoAnswer';
import { CodeInput } from '../code_input/CodeInput';
import { Email, SMS } from './drawings';
import { ProfileVerifyStep } from './ProfileVerifyStep';
import { ResendButton } from './ResendButton';

interface Props {
  type: ResendVerifyTypeEnum;
  onVerified: () => void;
}

/** Takes the code that confirms the e-mail address or the phone number. */
export const VerifyCodePage = ({ type, onVerified }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { profile, hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  const phone = profile?.phone ?? '';
  const [verifyProfile, { error: failure }] = useVerifyProfileMutation();
  const [resendCode, { isSuccess, error }] = useResendCodeMutation({ fixedCacheKey: ProfileCacheKeys.ResendCode });
  const [code, setCode] = useState('');
  /** All pages share the request's state; this tells whether a code was sent again from here. */
  const [hasResent, setHasResent] = useState(false);
  const isEmail = type === ResendVerifyTypeEnum.Email;
  const Drawing = isEmail ? Email : SMS;

  // Also confirmed by the link in the e-mail, or by a code whose answer was lost.
  const isVerified = isEmail ? hasEmailVerified : hasPhoneVerified;
  const goOn = useEffectEvent(onVerified);
  useEffect(() => {
    if (isVerified) goOn();
  }, [isVerified]);

  const verify = async (entered: string) => {
    const { error: refusal } = await verifyProfile({ code: entered, type });
    if (!refusal) onVerified();
  };
  const resend = async () => {
    const { data } = await resendCode(type);
    if (data) setHasResent(true);
  };

  const resendMessage = getResponseErrorMessage(error)?.message;
  const resendError = isMessageNonEmpty(resendMessage) ? resendMessage : t('verify:error-resend-code');
  return (
    <ProfileVerifyStep
      icon={<Drawing fill={theme.colorPrimary} color={theme.colorTextOnPrimary} />}
      description={t(isEmail ? 'verify:instructions-email' : 'verify:instructions-phone')}
    >
      <CodeInput value={code} setValue={setCode} onComplete={verify} />
      <FormAlert message={failure && t(hasNoAnswer(failure) ? 'message:error.error' : 'verify:wrong-code')} />
      {isSuccess && hasResent && (
        <Alert
          type="success"
          title={isEmail ? t('verify:resend-success-code') : t('verify:resend-success-phone-code', { phone })}
        />
      )}
      <FormAlert message={error && resendError} />
      <ResendButton onPress={resend} />
    </ProfileVerifyStep>
  );
};

import { useEffect } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';
import { ProfileCacheKeys, useResendCodeMutation } from '@/features/profile/data/ProfileEndpoints';
import { useCountdown } from '@/shared/countdown/useCountdown';

import { getCountdownTimeRemaining } from '../../data/verification/getCountdownTimeRemaining';

/** Seconds between two codes. */
const PAUSE = 30;

/** Asks for another code, but not at once: the last one may still be on its way. */
export const ResendButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  const [, { isLoading, fulfilledTimeStamp }] = useResendCodeMutation({ fixedCacheKey: ProfileCacheKeys.ResendCode });
  const { startCountdown, unformattedTime: secondsLeft, remainingTime } = useCountdown();

  // Each request starts the pause anew, whether it succeeds or fails.
  useEffect(
    () => startCountdown(getCountdownTimeRemaining(PAUSE, fulfilledTimeStamp) || PAUSE),
    [isLoading, fulfilledTimeStamp, startCountdown],
  );

  return (
    <Button type="secondary" disabled={secondsLeft > 0} isLoading={isLoading} onPress={onPress}>
      {secondsLeft > 0 ? t('verify:resend-countdown', { seconds: remainingTime }) : t('verify:resend-code')}
    </Button>
  );
};

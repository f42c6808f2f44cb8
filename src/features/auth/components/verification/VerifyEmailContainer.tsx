import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Loader, Typography, useTheme } from '@/design_system';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';
import { FormAlert } from '@/shared/forms/FormAlert';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';
import { useOnArrival } from '@/shared/screen_container/useOnArrival';

import { useSendVerifyEmailLinkMutation } from '../../data/verification/ProfileVerifyEndpoints';

/** Confirms the e-mail address by the link that the user has followed. */
export const VerifyEmailContainer = ({ emailLink = '' }: { emailLink?: string }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { profile, hasEmailVerified, isProfileFetching } = useProfileStatuses();
  const [sendLink, { isLoading, isSuccess, isError }] = useSendVerifyEmailLinkMutation();
  const component = t('verify:email');
  // A link that was used before is refused, but the address is confirmed all the same.
  const isDone = isSuccess || Boolean(profile?.email_verified_at);
  useOnArrival(() => void sendLink(emailLink));

  return (
    <ScreenContainerView style={{ justifyContent: 'center', gap: theme.spacingS }}>
      {/* The profile may be another's than the link, or not be read again. */}
      {(isSuccess || isError) && isDone && (hasEmailVerified || !isProfileFetching) && (
        <Alert type="success" title={t('verify:thank-you-title', { component })} />
      )}
      {!hasEmailVerified && (isLoading || isProfileFetching) && (
        <>
          <Typography type="h1" heading={1} textAlign="center">
            {t('verify:notice', { component })}
          </Typography>
          <Loader size="L" type="circleFade" style={{ justifyContent: 'center' }} />
        </>
      )}
      <FormAlert message={isError && !isDone ? t('verify:verify-email-failed-message') : null} />
    </ScreenContainerView>
  );
};

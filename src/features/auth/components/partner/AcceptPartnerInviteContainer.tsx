import { mayHaveActed } from '@/app/cache/lost_answers/mayHaveActed';
import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import { Alert, Button, Typography, useTheme } from '@/design_system';
import { useAcceptPartnerInviteMutation } from '@/features/payments/data/partners/PartnersEndpoints';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';
import { useOnArrival } from '@/shared/screen_container/useOnArrival';

import { wasTurnedAway } from '../../data/login/loginErrorMessage';
import { invitationMessage } from './invitationMessage';

/** Accepts the invitation whose link the user has followed. If that fails, following the link again tries once more. */
export const AcceptPartnerInviteContainer = ({ code }: { code: string }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [accept, { data, originalArgs, error, isLoading, isUninitialized }] = useAcceptPartnerInviteMutation();
  // The link of another invitation may lead here too, while this one still shows.
  const invitation = originalArgs?.code === code ? data : undefined;
  const isUnread = mayHaveActed(error) || wasTurnedAway(error);
  useOnArrival(() => void accept({ code }), !invitation && !isLoading);

  return (
    <ScreenContainerScrollView showLoading={isLoading || isUninitialized} style={{ gap: theme.spacingS }}>
      {invitation && (
        <>
          <Typography type="h1" heading={1}>
            {t('invite:thank-you')}
          </Typography>
          <Typography>{invitationMessage(invitation, t)}</Typography>
        </>
      )}
      {error && (
        <Alert
          type="danger"
          title={t('invite:error')}
          message={t(isUnread ? 'message:error.error' : 'invite:message_error')}
        />
      )}
      <Button onPress={() => navigateTo('PublicCharging')}>{t('session:summary.button')}</Button>
    </ScreenContainerScrollView>
  );
};

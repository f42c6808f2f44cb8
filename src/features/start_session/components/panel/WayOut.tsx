import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Alert, Button } from '@/design_system';
import { CompleteProfileButton } from '@/features/payments/components/adding/CompleteProfileButton';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

import type { ExplainedStartError } from '../../data';
import type { panelOf } from '../../data/screen/startRules';

interface Props {
  panel: Exclude<ReturnType<typeof panelOf>, 'start'>;
  error: ExplainedStartError | undefined;
}

/** What keeps the driver from starting, and the one thing that helps. */
export const WayOut = ({ panel, error }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const message = panel === 'invoice' ? t('verify:cannot-start-charging.invoice-details-missing') : error?.errorMessage;
  const sessionId = error?.sessionId;
  return (
    <>
      {message ? <Alert type="warning" title={message} /> : null}
      {panel === 'invoice' && (
        <Button leftIcon="plus" onPress={() => navigation.navigate('UserInvoice')}>
          {t('wallet:add-card-invoice-details-button')}
        </Button>
      )}
      {panel === 'topUp' && (
        <Button leftIcon="plus" onPress={() => navigation.navigate('TopUpBalance')}>
          {t('top-up-package:top_up_button')}
        </Button>
      )}
      {panel === 'unpaid' && (
        <Button
          rightIcon={rtlChevronIcon}
          onPress={() => sessionId && navigation.navigate('SessionSummary', { sessionId: String(sessionId) })}
        >
          {t('session:start.view-unpaid-session')}
        </Button>
      )}
      {panel === 'profile' && <CompleteProfileButton />}
    </>
  );
};

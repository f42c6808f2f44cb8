import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Button } from '@/design_system';
import type { ExplainedStartError } from '@/features/active_session/data/refusals/explainStartError';
import { CompleteProfileButton } from '@/features/payments/components/adding/CompleteProfileButton';
import { AddInvoiceDetailsButton } from '@/features/payments/components/top_up/AddInvoiceDetailsButton';
import { useOpenTopUp } from '@/features/payments/components/top_up/useOpenTopUp';

import type { panelOf } from '../../data/screen/startRules';
import { UnpaidSessionButton } from './UnpaidSessionButton';

interface Props {
  panel: Exclude<ReturnType<typeof panelOf>, 'start'>;
  error: ExplainedStartError | undefined;
}

const AddTopUpButton = () => {
  const { t } = useTranslation();
  const openTopUp = useOpenTopUp();
  return (
    <Button leftIcon="plus" onPress={() => openTopUp()}>
      {t('top-up-package:top_up_button')}
    </Button>
  );
};

/** Tells what keeps the driver from starting, with a button for the one thing that helps. */
export const WayOut = ({ panel, error }: Props) => {
  const { t } = useTranslation();
  const message = panel === 'invoice' ? t('verify:cannot-start-charging.invoice-details-missing') : error?.errorMessage;
  return (
    <>
      {message ? <Alert type="warning" title={message} /> : null}
      {panel === 'invoice' && <AddInvoiceDetailsButton />}
      {panel === 'topUp' && <AddTopUpButton />}
      {panel === 'unpaid' && <UnpaidSessionButton sessionId={error?.sessionId} />}
      {panel === 'profile' && <CompleteProfileButton style={{ marginBottom: 0 }} />}
    </>
  );
};

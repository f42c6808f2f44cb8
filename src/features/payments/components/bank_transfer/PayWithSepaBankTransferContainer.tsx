import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch } from '@/app/state/hooks';
import { useLastingWork } from '@/app/state/useLastingWork';
import type { SessionId } from '@/backend_client';
import { useToast } from '@/design_system';
import { completeTransfer } from '@/features/active_session/data/paying/completePayment';
import { payingOf } from '@/features/session_summary/data/paying/payingRules';
import { FormPage } from '@/shared/forms/FormPage';

import { payByDebit } from '../../data/wallet/confirmPurchase';
import { openPayments } from '../../data/wallet/openPayments';
import { PayWithSepaBankTransferForm, type SepaTransferDetails } from '../adding/PayWithSepaBankTransferForm';

interface Props {
  /** The processor's secret that names the payment. */
  paymentReference: string;
  sessionId?: SessionId;
  onPaymentSuccess?: () => void;
}

/** A single debit from an account that isn't saved. */
export const PayWithSepaBankTransferContainer = ({ paymentReference, sessionId, onPaymentSuccess }: Props) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const { showSuccessToast } = useToast();
  // Keeps the way to pay busy even after the user has left: it may take a while to learn if the account is debited.
  const work = useLastingWork(payingOf(sessionId));
  const [error, setError] = useState<{ message: string }>();

  const pay = async ({ iban, name, email }: SepaTransferDetails) => {
    const account = { iban, billingDetails: { name, email } };
    if (sessionId) dispatch(openPayments.keep(payingOf(sessionId), { secret: paymentReference }));
    const answer = await dispatch(payByDebit(paymentReference, account)).catch(() => ({
      error: { message: t('bank-transfer:sepa.failed-to-complete') },
    }));
    setError(answer.error);
    if (answer.error) return;

    if (sessionId) {
      dispatch(completeTransfer(sessionId));
      // If the session is owed again later, this debit must not pass for its payment.
      dispatch(openPayments.forget(payingOf(sessionId)));
    }
    showSuccessToast(t('bank-transfer:sepa.success'));
    onPaymentSuccess?.();
    leave();
  };

  return (
    <FormPage>
      <PayWithSepaBankTransferForm
        onSubmit={(details) => work.alone(() => pay(details))}
        isLoading={work.isRunning}
        error={error}
      />
    </FormPage>
  );
};

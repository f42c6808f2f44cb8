import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch } from '@/app/state/hooks';
import type { SessionId } from '@/backend_client';
import { useToast } from '@/design_system';
import { completeTransfer } from '@/features/active_session/data';
import {
  PayWithSepaBankTransferForm,
  type SepaTransferDetails,
} from '@/features/payments/components/adding/PayWithSepaBankTransferForm';
import { PaymentProcessorService } from '@/features/payments/data';
import { FormPage } from '@/shared/forms/FormPage';

interface Props {
  /** The processor's secret that names the payment. */
  paymentReference: string;
  sessionId?: SessionId;
  onPaymentSuccess?: () => void;
}

/** One debit from an account that isn't saved. */
export const PayWithSepaBankTransferContainer = ({ paymentReference, sessionId, onPaymentSuccess }: Props) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const { showSuccessToast } = useToast();
  const [isBusy, setIsBusy] = useState(false);
  const [error, setError] = useState<{ message: string }>();

  const pay = async ({ iban, name, email }: SepaTransferDetails) => {
    setIsBusy(true);
    const answer = await PaymentProcessorService.completeNonTokenSepaPayment(
      { stripeClientSecret: paymentReference },
      { iban, billingDetails: { name, email } },
    ).catch(() => ({ error: { message: t('bank-transfer:sepa.failed-to-complete') } }));
    setError(answer.error);
    if (answer.error) return setIsBusy(false);

    if (sessionId) dispatch(completeTransfer(sessionId));
    showSuccessToast(t('bank-transfer:sepa.success'));
    onPaymentSuccess?.();
    leave();
  };

  return (
    <FormPage>
      <PayWithSepaBankTransferForm onSubmit={pay} isLoading={isBusy} error={error} />
    </FormPage>
  );
};

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { PaymentStatusEnum } from '@/backend_client';
import { showPayment } from '@/features/active_session/data/paying/showPayment';
import { completeConfirmation } from '@/features/active_session/data/paying/completePayment';
import { updateSessionPaymentStatusCache } from '@/features/active_session/data/updateSessionPaymentStatusCache';
import { useOperator } from '@/features/operator_country/data/useOperator';
import { usePlatformPayConfirm } from '@/features/payments/components/platform_pay/usePlatformPayConfirm';
import { hasWalletPaid } from '@/features/payments/data/processor/platformPayRules';

import type { AskWallet } from '../../data/paying/payByCardOrWallet';

/** Has the phone's wallet pay what is due for a session, and shows the outcome in every view of that session. */
export const useAskWallet = (): AskWallet => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { operatorName = '' } = useOperator();
  const { platformPayNow } = usePlatformPayConfirm();
  return async (session) => {
    const { id, currency, scaPendingTransaction: waiting } = session;
    const answer = await platformPayNow({
      currencyCode: currency?.code,
      paymentIntentSecret: waiting?.scaMeta?.stripeClientSecret,
      amount: waiting?.totalAmount,
      labelText: t('session:summary.platform-pay-for-session', { operatorName }),
      errorText: t('pay-for-session:attempt-to-pay-failed'),
    });
    const isPaid = hasWalletPaid(answer);
    if (!isPaid && !answer?.error && answer?.paymentIntent?.status !== 'Canceled') return undefined;
    if (isPaid) dispatch(completeConfirmation(session));
    const outcome = isPaid ? PaymentStatusEnum.Paid : PaymentStatusEnum.Failed;
    dispatch(updateSessionPaymentStatusCache(id, outcome));
    // After a refusal the user may choose another way to pay; after closing the sheet, the wallet still waits.
    if (!isPaid && answer?.error && answer.error.code !== 'Canceled')
      dispatch(showPayment(id, { scaPendingTransaction: null }));
    return outcome;
  };
};

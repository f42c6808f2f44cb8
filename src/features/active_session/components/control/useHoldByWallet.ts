import { useTranslation } from '@/app/localisation/useTranslation';
import type { PaymentTransaction } from '@/backend_client';
import { useOperator } from '@/features/operator_country/data/useOperator';
import { usePlatformPayConfirm } from '@/features/payments/components/platform_pay/usePlatformPayConfirm';
import { hasWalletPaid } from '@/features/payments/data/processor/platformPayRules';

/** Has the phone's wallet hold the money for a session that is about to charge; true once the money is held. */
export const useHoldByWallet = () => {
  const { t } = useTranslation();
  const { operatorName = '' } = useOperator();
  const { platformPayNow } = usePlatformPayConfirm();
  return async (transaction: PaymentTransaction, currencyCode: string | undefined): Promise<boolean> =>
    hasWalletPaid(
      await platformPayNow({
        currencyCode,
        paymentIntentSecret: transaction.scaMeta?.stripeClientSecret,
        amount: transaction.totalAmount,
        labelText: t('session:start.platform-pay-pre-authorization', { operatorName }),
        errorText: t('pay-for-session:attempt-to-pay-failed'),
      }),
    );
};

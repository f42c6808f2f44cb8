import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { ChargingSession } from '@/backend_client';
import { Button } from '@/design_system';
import { useSessionPrice } from '@/features/active_session/components/useSessionPrice';
import { isSessionAwaitingStartOfBankTransfer } from '@/features/active_session/data';
import { useReadForPaying } from '@/features/payments/components/pages/useReadForPaying';
import {
  hasWalletSCAtransaction,
  isSelectedPaymentMethodSepa,
  requiresSCA,
  usePaymentMethodAllowed,
} from '@/features/payments/data';

import { getTextForPayment } from '../../data';
import { OpenMatter } from './OpenMatter';
import type { PayingMethod } from './usePayingMethod';

interface Props {
  session: ChargingSession;
  method: PayingMethod;
  isBalanceEnabled: boolean;
  isBusy: boolean;
  onPay: () => void;
}

export const PayForSession = ({ session, method, isBalanceEnabled, isBusy, onPay }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const price = useSessionPrice(session);
  useReadForPaying();
  const allowPaymentMethod = usePaymentMethodAllowed();
  const { totalAmount, amountDue, scaPendingTransaction: waiting } = session;
  const { paymentId, isCrossOperator, bankTransferType } = method;
  const processor = method.paymentSettings?.paymentProcessor;
  const amountPaid = totalAmount - Number(amountDue);
  const isScaRequired = requiresSCA(waiting);
  const canPay = Boolean(paymentId) && !(isCrossOperator && isSelectedPaymentMethodSepa(bankTransferType));

  const texts = getTextForPayment({
    ...session,
    t,
    amountDueFormatted: price(amountDue),
    amountPaidFormatted: price(amountPaid),
    allowPaymentMethod,
    isScaRequired,
    isBalanceEnabled,
    pendingPlatformPaySCA: hasWalletSCAtransaction(waiting),
    hasPaidPartially: amountPaid > 0 && amountPaid < totalAmount,
    hasPaymentProcessor: Boolean(processor?.type),
    supportsBankTransfers: processor?.supportsBankTransfers,
    sessionIsAwaitingStartOfBankTransfer: isSessionAwaitingStartOfBankTransfer(session),
  });

  if (!processor?.type) return <OpenMatter {...texts} />;
  return (
    <OpenMatter {...texts}>
      <Button isLoading={isBusy} disabled={isBusy || !canPay} onPress={onPay}>
        {t(isScaRequired ? 'pay-for-session:continue' : 'pay-for-session:try-again')}
      </Button>
      {!waiting && (
        <Button
          type="secondary"
          disabled={isBusy}
          onPress={() => navigation.navigate('PaymentSessionMethods', { skipBalance: true, isCrossOperator })}
        >
          {t('session:summary.change-payment-method')}
        </Button>
      )}
    </OpenMatter>
  );
};

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { ChargingSession } from '@/backend_client';
import { Button } from '@/design_system';
import { useSessionPrice } from '@/features/active_session/components/useSessionPrice';
import { isSessionAwaitingStartOfBankTransfer } from '@/features/active_session/data/rules/sessionRules';
import { useReadForPaying } from '@/features/payments/components/pages/useReadForPaying';
import { PaymentMethodRow } from '@/features/payments/components/session_method/PaymentMethodRow';
import { useOpenTopUp } from '@/features/payments/components/top_up/useOpenTopUp';
import { isSelectedPaymentMethodSepa } from '@/features/payments/data/methods/paymentMethodRules';
import { hasWalletSCAtransaction, requiresSCA } from '@/features/payments/data/processor/transactionRules';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';

import { getTextForPayment } from '../../data/paying/getTextForPayment';
import { canBalancePay, waitingFor } from '../../data/paying/payingRules';
import { OpenMatter } from './OpenMatter';
import type { PayingMethod } from './usePayingMethod';

interface Props {
  session: ChargingSession;
  method: PayingMethod;
  isBusy: boolean;
  onPay: () => void;
}

export const PayForSession = ({ session, method, isBusy, onPay }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const openTopUp = useOpenTopUp();
  const price = useSessionPrice(session);
  const balance = useUserBalance();
  useReadForPaying();
  const { totalAmount, amountDue } = session;
  const waiting = waitingFor(session, method);
  const { paymentId, isBalance, isBalanceAlone, isBalanceEnabled } = method;
  const processor = method.paymentSettings?.paymentProcessor;
  const amountPaid = totalAmount - Number(amountDue);
  const isScaRequired = requiresSCA(waiting);
  const isForWallet = hasWalletSCAtransaction(waiting);
  const canPay =
    isBalance ||
    (Boolean(paymentId) && !(method.isCrossOperator && isSelectedPaymentMethodSepa(method.bankTransferType)));
  const isBalanceEnough = isBalance && balance !== undefined && canBalancePay(session, balance);
  const isTopUpDue = isBalance && !isBalanceEnough;
  const hasProcessor = Boolean(processor?.type);

  const texts = getTextForPayment({
    ...session,
    t,
    amountDueFormatted: price(amountDue),
    amountPaidFormatted: price(amountPaid),
    allowPaymentMethod: !isBalanceAlone,
    hasToppedUp: isBalanceEnough && isBalanceAlone,
    isScaRequired,
    isBalanceEnabled,
    pendingPlatformPaySCA: isForWallet,
    hasPaidPartially: amountPaid > 0 && amountPaid < totalAmount,
    hasPaymentProcessor: hasProcessor,
    supportsBankTransfers: processor?.supportsBankTransfers,
    sessionIsAwaitingStartOfBankTransfer: isSessionAwaitingStartOfBankTransfer(session),
    isPaying: isBusy,
  });

  // Only the balance can pay without a processor.
  if (!hasProcessor && !isBalanceEnough) return <OpenMatter {...texts} />;
  return (
    <OpenMatter {...texts}>
      <PaymentMethodRow method={method} />
      {isTopUpDue ? (
        <Button disabled={isBusy} onPress={() => openTopUp()}>
          {t('pay-for-session:top-up-balance')}
        </Button>
      ) : (
        <Button isLoading={isBusy} disabled={isBusy || !canPay} onPress={onPay}>
          {t(isScaRequired ? 'pay-for-session:continue' : 'pay-for-session:try-again')}
        </Button>
      )}
      {hasProcessor && (!waiting || isForWallet) && !(isBalanceAlone && method.offeredMethods.length === 0) && (
        <Button
          type="secondary"
          disabled={isBusy}
          onPress={() => navigation.navigate('PaymentSessionMethods', method.options)}
        >
          {t('session:summary.change-payment-method')}
        </Button>
      )}
    </OpenMatter>
  );
};

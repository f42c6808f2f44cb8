import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { type ChargingSession, PaymentStatusEnum } from '@/backend_client';
import { Alert } from '@/design_system';
import { selectIsAdHoc } from '@/features/auth/data/state/authenticationSlice';
import { BANK_TRANSFER } from '@/features/payments/data/methods/waysToPay';

type Props = Pick<
  ChargingSession,
  'paymentStatus' | 'paymentMethodType' | 'isBalancePaymentPending' | 'isProcessingBankTransfer'
>;

export const PendingPaymentAlert = ({
  paymentStatus,
  paymentMethodType,
  isBalancePaymentPending,
  isProcessingBankTransfer,
}: Props) => {
  const { t } = useTranslation();
  const isGuest = useAppSelector(selectIsAdHoc);
  if (isGuest || paymentStatus !== PaymentStatusEnum.Pending) return null;
  const awaitsTransfer = paymentMethodType === BANK_TRANSFER && !isBalancePaymentPending && !isProcessingBankTransfer;
  return (
    <Alert
      title={t(
        awaitsTransfer ? 'session:summary.waiting-for-bank-transfer-payment' : 'session:summary.pending-payment',
      )}
    />
  );
};

import type { Translate } from '@/app/localisation/texts';
import { type ChargingSession, PaymentStatusEnum, StopReasonEnum } from '@/backend_client';

interface Facts extends Pick<ChargingSession, 'stopReason' | 'paymentStatus' | 'failureReason'> {
  t: Translate;
  amountDueFormatted: string;
  amountPaidFormatted: string;
  /** False if only the balance may pay. */
  allowPaymentMethod?: boolean;
  /** The balance is to pay, and is high enough by now. */
  hasToppedUp?: boolean;
  isScaRequired?: boolean;
  pendingPlatformPaySCA?: boolean;
  hasPaidPartially?: boolean;
  hasPaymentProcessor?: boolean;
  isBalanceEnabled?: boolean;
  supportsBankTransfers?: boolean;
  sessionIsAwaitingStartOfBankTransfer?: boolean;
  /** A payment is under way, so the outcome of the last one no longer matters. */
  isPaying?: boolean;
}

const headerOf = ({ t, ...facts }: Facts): string => {
  if (facts.stopReason === StopReasonEnum.BalanceExceeded) return t('pay-for-session:session-stopped');
  if (facts.hasToppedUp) return t('pay-for-session:proceed-with-payment');
  if (!facts.allowPaymentMethod && facts.isBalanceEnabled) return t('pay-for-session:balance-title');
  return t(facts.isScaRequired ? 'pay-for-session:sca-title' : 'pay-for-session:title');
};

const amountDueOf = ({ t, amountDueFormatted }: Facts) => `${t('pay-for-session:amount-due')} ${amountDueFormatted}`;

const guidanceOf = ({ t, ...facts }: Facts): string => {
  if (facts.hasToppedUp) return amountDueOf({ t, ...facts });
  if (!facts.allowPaymentMethod || !facts.hasPaymentProcessor) {
    return facts.isBalanceEnabled
      ? t('pay-for-session:balance-description', { amountDue: facts.amountDueFormatted })
      : t('session:summary.no-payment-processor-message');
  }
  if (facts.paymentStatus === PaymentStatusEnum.PartiallyPaid) {
    return t(
      facts.supportsBankTransfers ? 'pay-for-session:partially-paid-bank-transfer' : 'pay-for-session:partially-paid',
    );
  }
  if (facts.pendingPlatformPaySCA) return t('pay-for-session:sca-wallet-description');
  return t(facts.isScaRequired ? 'pay-for-session:sca-description' : 'pay-for-session:description');
};

/** The texts that say why a session isn't settled, and what its user can do. */
export const getTextForPayment = (facts: Facts): { headerText: string; message: string } => {
  const { t } = facts;
  if (facts.isPaying) {
    return {
      headerText: t('pay-for-session:title-bank-transfer'),
      message: amountDueOf(facts),
    };
  }
  if (facts.sessionIsAwaitingStartOfBankTransfer) {
    return {
      headerText: t('pay-for-session:proceed-with-payment'),
      message: t('session:summary.waiting-for-bank-transfer-payment'),
    };
  }
  const paragraphs = [
    facts.stopReason === StopReasonEnum.BalanceExceeded && t('session:summary.balance_exceeded'),
    facts.failureReason,
    guidanceOf(facts),
    facts.hasPaidPartially && `${t('session:summary.amount-paid')} ${facts.amountPaidFormatted}`,
  ];
  return { headerText: headerOf(facts), message: paragraphs.filter(Boolean).join('\n\n') };
};

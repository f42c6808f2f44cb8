import type { Translate } from '@/app/localisation/texts';
import {
  BankTransferTypeEnum,
  type ChargingSession,
  type PaymentMethod,
  PaymentMethodTypeEnum,
  PaymentSessionMethodType,
  PaymentStatusEnum,
} from '@/backend_client';
import type { SessionMethod } from '@/features/payments/data/methods/getSessionMethod';
import type { PaymentType } from '@/features/payments/data/methods/paymentMethodRules';
import { BALANCE, BANK_TRANSFER, PLATFORM, WALLET_TYPES } from '@/features/payments/data/methods/waysToPay';
import { getWalletPaymentName } from '@/features/payments/data/processor/transactionRules';

/** The method that is shown beside a session's cost. */
export interface SessionPaymentData {
  name?: string;
  type?: PaymentType;
  network?: PaymentMethod['cardNetwork'];
  bankTransferType?: PaymentMethod['bankTransferType'];
}

/** The session, and the method that the user has chosen to pay it. */
interface Facts extends Pick<SessionMethod, 'paymentMethodTitle' | 'paymentType' | 'paymentNetwork'> {
  session: ChargingSession | undefined;
  sessionLoading?: boolean;
  isPlatformPay?: boolean;
  sessionPaymentId?: SessionMethod['paymentId'];
  paymentMethods?: readonly PaymentMethod[];
  t: Translate;
}

const matchMethod = (session: ChargingSession, { paymentMethods = [], sessionPaymentId }: Facts) => {
  const { paymentDetails, paymentMethodType, paymentMethodId } = session;
  const { Subscription } = PaymentMethodTypeEnum;
  if (paymentDetails?.methodType === Subscription || paymentMethodType === Subscription) {
    return paymentMethods.find(({ methodType }) => methodType === Subscription);
  }
  const used = paymentMethods.find(({ id }) => id === paymentDetails?.methodId || id === paymentMethodId);
  // The card that has paid may be deleted by now. The one that would pay today must not be shown in its place.
  const isPaidByAnother =
    session.paymentStatus === PaymentStatusEnum.Paid &&
    Boolean(paymentMethodId ?? paymentDetails?.methodId ?? paymentDetails?.walletType);
  return used ?? (isPaidByAnother ? undefined : paymentMethods.find(({ id }) => id === sessionPaymentId));
};

/** The method that has paid, or will. After a failure it is the one chosen for the next try. */
export const getSessionPaymentData = (facts: Facts): SessionPaymentData | undefined => {
  const { session, paymentMethodTitle, t } = facts;
  if (!session || facts.sessionLoading) return undefined;
  const { paymentDetails, paymentStatus, bankTransferType } = session;
  const isPending = paymentStatus === PaymentStatusEnum.Pending;
  const hasFailed = paymentStatus === PaymentStatusEnum.Failed;

  const wallet = WALLET_TYPES.find((type) => type === paymentDetails?.walletType);
  if (wallet && !hasFailed) return { name: getWalletPaymentName(wallet), type: PLATFORM };
  if (facts.isPlatformPay && isPending) return { name: paymentMethodTitle, type: PLATFORM };
  if (session.paymentMethodType === 'wallet' && isPending && !session.scaPendingTransaction) return undefined;
  if (paymentDetails?.type === BANK_TRANSFER && bankTransferType === BankTransferTypeEnum.Pse) {
    return { name: t('addPaymentMethod:bankTransfer'), type: BANK_TRANSFER };
  }
  if (bankTransferType === BankTransferTypeEnum.Sepa && !session.paymentMethodId) {
    return { name: t('addPaymentMethod:sepaPayNow'), type: BANK_TRANSFER, bankTransferType };
  }
  const method = matchMethod(session, facts);
  const isOpen = hasFailed || (!method && paymentStatus !== PaymentStatusEnum.Paid);
  if (paymentDetails?.type === PaymentSessionMethodType.Voucher || (isOpen && facts.paymentType === BALANCE))
    return { name: t('wallet:balance-label') || 'Balance', type: BALANCE };

  const named = isOpen
    ? { name: paymentMethodTitle, type: facts.paymentType, network: facts.paymentNetwork }
    : { name: method?.name, type: method?.methodType, network: method?.cardNetwork };
  return { ...named, bankTransferType: method?.bankTransferType };
};

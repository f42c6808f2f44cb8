import { BALANCE, BANK_TRANSFER, PLATFORM, WALLET_TYPE } from '@/app/brand/platformConstants';
import type { Translate } from '@/app/localisation/texts';
import type { BankTransferTypeEnum } from '@/backend_client';
import {
  type PaymentMethod,
  PaymentMethodTypeEnum,
  type PaymentProcessorSettings,
  type StartSessionPayload,
} from '@/backend_client';

import type { PaymentMethodChoice } from '../paymentSlice';
import { supportsBankTransferType } from '../processor/processorRules';
import { getWalletPaymentName } from '../processor/transactionRules';
import type { PaymentType } from './paymentMethodRules';

/** With what a session is paid; empty when there is nothing. */
export interface SessionMethod {
  /** None for the balance. */
  paymentId?: StartSessionPayload['paymentMethodId'];
  paymentType?: PaymentType;
  paymentNetwork?: PaymentMethod['cardNetwork'];
  paymentMethodTitle?: string;
  bankTransferType?: BankTransferTypeEnum;
  isSepaNonTokenized?: boolean;
}

interface Saved {
  payments: readonly PaymentMethod[] | undefined;
  defaultPaymentMethod: PaymentMethod | undefined;
  lastPaymentMethodUsed: PaymentMethodChoice;
}

interface Offered extends Saved {
  /** As it is shown. */
  balanceAmount: string;
  isBalanceEnabled?: boolean;
  skipBalance?: boolean;
  corporateId?: number | null;
  /** For a charging card, whose sessions start without the driver: by itself, no transfer is chosen. */
  isForCard?: boolean;
  paymentProcessor?: PaymentProcessorSettings | null;
  doNotAllowPaymentMethod?: boolean;
  t: Translate;
}

export const savedMethod = (method: PaymentMethod | undefined): SessionMethod => ({
  paymentId: method?.id,
  paymentType: method?.methodType,
  paymentNetwork: method?.cardNetwork,
  paymentMethodTitle: method?.name,
  bankTransferType: method?.bankTransferType ?? undefined,
});

export const BY_WALLET: SessionMethod = {
  paymentId: 'wallet',
  paymentType: PLATFORM,
  paymentMethodTitle: getWalletPaymentName(WALLET_TYPE),
};

export const byTransfer = (bankTransferType: BankTransferTypeEnum, t: Translate): SessionMethod => ({
  paymentId: BANK_TRANSFER,
  paymentType: PaymentMethodTypeEnum.BankTransfer,
  bankTransferType,
  paymentMethodTitle: t(bankTransferType === 'pse' ? 'addPaymentMethod:bankTransfer' : 'addPaymentMethod:sepaPayNow'),
});

/** What the user has picked, where it can pay; else the first that the operator's rules name. */
export const getSessionMethod = (offered: Offered): SessionMethod => {
  const { payments = [], lastPaymentMethodUsed: pick, corporateId, paymentProcessor, t } = offered;
  if (pick.isPlatformPay) return BY_WALLET;

  const hasNone = payments.length === 0;
  const isUsual = hasNone && !offered.isForCard;
  const paysBy = (type: 'pse' | 'sepa', isPicked: boolean | undefined) =>
    (isPicked || isUsual) && !pick.paymentId && !pick.isBalance && supportsBankTransferType(paymentProcessor, type);
  if (paysBy('pse', pick.isPse)) return byTransfer('pse', t);
  if (paysBy('sepa', pick.isSepaNonTokenized)) {
    return { ...byTransfer('sepa', t), isSepaNonTokenized: true };
  }

  const balance: SessionMethod = { paymentType: BALANCE, paymentMethodTitle: offered.balanceAmount };
  const mayUseBalance = offered.isBalanceEnabled && !offered.skipBalance;
  if (mayUseBalance && (pick.isBalance || hasNone)) return balance;

  const preferred =
    payments.find(({ id }) => id === pick.paymentId) ??
    payments.find(({ id }) => id === corporateId) ??
    payments.find(({ methodType }) => methodType === PaymentMethodTypeEnum.Subscription) ??
    payments.find(({ methodType }) => methodType === PaymentMethodTypeEnum.Corporate && payments.length === 1);
  if (preferred) return savedMethod(preferred);
  return mayUseBalance && offered.doNotAllowPaymentMethod ? balance : savedMethod(offered.defaultPaymentMethod);
};

/** Another operator takes saved methods only. */
export const getCrossOperatorSessionMethod = ({
  payments,
  lastPaymentMethodUsed,
  defaultPaymentMethod,
}: Saved): SessionMethod =>
  savedMethod(payments?.find(({ id }) => id === lastPaymentMethodUsed.paymentId) ?? defaultPaymentMethod);

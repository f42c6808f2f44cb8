import type { Translate } from '@/app/localisation/texts';
import {
  type BankTransferTypeEnum,
  type PaymentMethod,
  PaymentMethodTypeEnum,
  type PaymentProcessorSettings,
  type StartSessionPayload,
} from '@/backend_client';

import type { PaymentMethodChoice } from '../paymentSlice';
import { supportsBankTransferType } from '../processor/processorRules';
import { getWalletPaymentName } from '../processor/transactionRules';
import { ownMethods, type PaymentType } from './paymentMethodRules';
import { usualMethod } from './usualMethod';
import { BALANCE, BANK_TRANSFER, PLATFORM, WALLET_TYPE } from './waysToPay';

/** The method that pays a session; empty when there is none. */
export interface SessionMethod {
  /** Missing for the balance. */
  paymentId?: StartSessionPayload['paymentMethodId'];
  paymentType?: PaymentType;
  paymentNetwork?: PaymentMethod['cardNetwork'];
  paymentMethodTitle?: string;
  bankTransferType?: BankTransferTypeEnum;
  isSepaNonTokenized?: boolean;
}

/** All that can pay for charging in one place. */
export interface MeansOfPayment {
  /** The saved methods that the user may choose there. */
  offered: readonly PaymentMethod[];
  /** The balance as text; missing where it can't pay. */
  balanceTitle?: string;
  isWalletOffered: boolean;
  paymentProcessor?: PaymentProcessorSettings | null;
  t: Translate;
}

interface Situation extends MeansOfPayment {
  pick: PaymentMethodChoice;
  /** All saved methods of the user. Until they are known, no method is preset. */
  saved: readonly PaymentMethod[] | undefined;
  corporateId?: number | null;
  /** The operator prefers the balance to the user's own methods, or takes nothing else. */
  doNotAllowPaymentMethod?: boolean;
  /** Whether no transfer may be preset. */
  skipTransfers?: boolean;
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

/** The method that a choice means; `undefined` if it can't pay there, or no longer exists. */
export const chosenMethod = (choice: PaymentMethodChoice, means: MeansOfPayment): SessionMethod | undefined => {
  const { offered, balanceTitle, paymentProcessor, t } = means;
  if (choice.isPlatformPay) return means.isWalletOffered ? BY_WALLET : undefined;
  if (choice.isPse) return supportsBankTransferType(paymentProcessor, 'pse') ? byTransfer('pse', t) : undefined;
  if (choice.isSepaNonTokenized)
    return supportsBankTransferType(paymentProcessor, 'sepa')
      ? { ...byTransfer('sepa', t), isSepaNonTokenized: true }
      : undefined;
  if (choice.isBalance) return balanceTitle ? { paymentType: BALANCE, paymentMethodTitle: balanceTitle } : undefined;
  const method = offered.find(({ id }) => id === choice.paymentId);
  return method && savedMethod(method);
};

/** The method that the user has picked, if it can pay; else the first by the operator's rules. */
export const getSessionMethod = (situation: Situation): SessionMethod => {
  const { pick, saved, offered, corporateId } = situation;
  const chosen =
    chosenMethod(pick, situation) ?? (corporateId ? chosenMethod({ paymentId: corporateId }, situation) : undefined);
  if (chosen || !saved) return chosen ?? {};

  const byBalance = chosenMethod({ isBalance: true }, situation);
  if (offered.length === 0) {
    const mayTransfer = !situation.skipTransfers && !pick.paymentId && !pick.isBalance;
    const transfer = mayTransfer
      ? (chosenMethod({ isPse: true }, situation) ?? chosenMethod({ isSepaNonTokenized: true }, situation))
      : undefined;
    return transfer ?? byBalance ?? {};
  }
  const usual = usualMethod(offered, saved);
  const isOwnMoney = usual?.methodType !== PaymentMethodTypeEnum.Subscription && ownMethods(saved).length > 0;
  return (situation.doNotAllowPaymentMethod && isOwnMoney ? byBalance : undefined) ?? savedMethod(usual);
};

/** Another operator takes saved methods only, or the balance where that alone may pay. */
export const getCrossOperatorSessionMethod = (means: MeansOfPayment & Pick<Situation, 'pick'>): SessionMethod => {
  const { pick, offered } = means;
  const method = offered.find(({ id }) => id === pick.paymentId) ?? usualMethod(offered);
  return method ? savedMethod(method) : (chosenMethod({ isBalance: true }, means) ?? {});
};

import { BALANCE, PLATFORM } from '@/app/brand/platformConstants';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { BankTransferTypeEnum } from '@/backend_client';
import { useSettings } from '@/features/account/data';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';

import {
  PaymentStoreTypes,
  selectPaymentSessionMethodUsed,
  selectRfIdPaymentMethod,
  usePaymentMethodsWithDefault,
} from '../../data';
import { getCrossOperatorSessionMethod, getSessionMethod } from '../../data/methods/getSessionMethod';

interface Options {
  /** The saved method that an EVSE bills by default. */
  corporateId?: number | null;
  isCrossOperator?: boolean;
  skipBalance?: boolean;
  type?: PaymentStoreTypes;
}

/** The method that pays the next session or, with `type`, a card's sessions. */
export const useSessionPaymentMethod = ({ corporateId, isCrossOperator, skipBalance, type }: Options = {}) => {
  const { t } = useTranslation();
  const saved = usePaymentMethodsWithDefault();
  const balance = useUserBalance();
  const isForCard = type === PaymentStoreTypes.RFID;
  const facts = {
    payments: saved.paymentMethods,
    defaultPaymentMethod: saved.defaultPaymentMethod,
    lastPaymentMethodUsed: useAppSelector(isForCard ? selectRfIdPaymentMethod : selectPaymentSessionMethodUsed),
    balanceAmount: balance?.dualStackedFormattedAmount || '0',
    isBalanceEnabled: Boolean(useSettings().features?.payments?.isBalanceEnabled),
    paymentProcessor: saved.paymentSettings?.paymentProcessor,
    doNotAllowPaymentMethod: Boolean(saved.paymentSettings?.doNotAllowPaymentMethod),
  };
  const method = isCrossOperator
    ? getCrossOperatorSessionMethod(facts)
    : getSessionMethod({ ...facts, skipBalance, corporateId, isForCard, t });
  return {
    ...saved,
    ...method,
    formattedBalanceAmount: balance?.dualInlineFormattedAmount || '0',
    balanceAmount: facts.isBalanceEnabled ? (balance?.amount ?? 0) : 0,
    isBalance: method.paymentType === BALANCE,
    isPlatformPay: method.paymentType === PLATFORM,
    isPse: method.bankTransferType === BankTransferTypeEnum.Pse,
  };
};

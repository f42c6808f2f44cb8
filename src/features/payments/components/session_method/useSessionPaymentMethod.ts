import { useAppSelector } from '@/app/state/hooks';
import { BankTransferTypeEnum, type SessionId } from '@/backend_client';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';

import {
  chosenMethod,
  getCrossOperatorSessionMethod,
  getSessionMethod,
  type SessionMethod,
} from '../../data/methods/getSessionMethod';
import { usePaymentMethodsWithDefault } from '../../data/methods/usePaymentMethodsWithDefault';
import { BALANCE, PLATFORM } from '../../data/methods/waysToPay';
import {
  type PaymentMethodChoice,
  PaymentStoreTypes,
  selectPaymentDebtMethod,
  selectPaymentSessionMethodUsed,
  selectRfIdPaymentMethod,
} from '../../data/paymentSlice';
import { type PlaceOfPayment, useMeansOfPayment } from './useMeansOfPayment';

/** What is due for a session. Only the session's own method pays it, or one that the user chooses for this debt. */
interface Debt {
  sessionId: SessionId;
  own: PaymentMethodChoice;
}

export interface SessionMethodOptions extends PlaceOfPayment {
  /** The saved method that an EVSE bills by default. */
  corporateId?: number | null;
  type?: PaymentStoreTypes;
  debt?: Debt;
}

/** The method that pays the next session or, with `type`, a card's sessions. */
export const useSessionPaymentMethod = ({ corporateId, type, debt, ...place }: SessionMethodOptions = {}) => {
  const saved = usePaymentMethodsWithDefault();
  const balance = useUserBalance();
  const means = useMeansOfPayment({ ...place, isDebt: debt !== undefined });
  const isForCard = type === PaymentStoreTypes.RFID;
  const pick = useAppSelector(isForCard ? selectRfIdPaymentMethod : selectPaymentSessionMethodUsed);
  const pickForDebt = useAppSelector((state) => selectPaymentDebtMethod(state, debt?.sessionId));

  const findMethod = (): SessionMethod => {
    if (debt) {
      const chosen = chosenMethod(pickForDebt ?? debt.own, means);
      return chosen ?? (means.isBalanceAlone ? chosenMethod({ isBalance: true }, means) : undefined) ?? {};
    }
    if (place.isCrossOperator) return getCrossOperatorSessionMethod({ ...means, pick });
    return getSessionMethod({
      ...means,
      pick,
      corporateId,
      saved: saved.isNobodys ? [] : saved.paymentMethods,
      doNotAllowPaymentMethod: saved.paymentSettings?.doNotAllowPaymentMethod,
      // Nobody is there to make a transfer when a card starts a session. And if only the balance may pay, it does.
      skipTransfers: isForCard || means.isBalanceAlone,
    });
  };
  const method = findMethod();
  return {
    ...saved,
    ...method,
    offeredMethods: means.offered,
    isBalanceOffered: means.balanceTitle !== undefined,
    isBalanceAlone: means.isBalanceAlone,
    isBalanceEnabled: means.isBalanceEnabled,
    formattedBalanceAmount: balance?.dualInlineFormattedAmount || '0',
    balanceAmount: means.isBalanceEnabled ? (balance?.amount ?? 0) : 0,
    isBalance: method.paymentType === BALANCE,
    isPlatformPay: method.paymentType === PLATFORM,
    isPse: method.bankTransferType === BankTransferTypeEnum.Pse,
  };
};

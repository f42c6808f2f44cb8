import {
  type ChargingSession,
  type PaymentMethod,
  PaymentMethodTypeEnum,
  type PaymentProcessorSettings,
} from '@/backend_client';
import { BANK_TRANSFER, WALLET_TYPES } from '@/features/payments/data/methods/waysToPay';
import type { PaymentMethodChoice } from '@/features/payments/data/paymentSlice';
import { supportsBankTransferType } from '@/features/payments/data/processor/processorRules';

interface Facts {
  paymentMethods: readonly PaymentMethod[] | undefined;
  paymentProcessor: PaymentProcessorSettings | null | undefined;
}

/** The method that was to pay a session, and pays another try too. Empty if the session doesn't tell. */
export const ownMethodOf = (
  session: ChargingSession,
  { paymentMethods, paymentProcessor }: Facts,
): PaymentMethodChoice => {
  const { scaPendingTransaction: waiting, paymentDetails, paymentMethodType: type } = session;
  const walletType = waiting?.walletType ?? paymentDetails?.walletType;
  if (type === 'wallet' || walletType)
    return { isPlatformPay: !walletType || WALLET_TYPES.some((each) => each === walletType) };
  const paymentId = waiting?.paymentMethod?.id ?? session.paymentMethodId ?? paymentDetails?.methodId;
  if (paymentId) return { paymentId };
  if (type === PaymentMethodTypeEnum.Subscription)
    return { paymentId: paymentMethods?.find(({ methodType }) => methodType === type)?.id };
  if (type === BANK_TRANSFER) {
    const isPse = session.bankTransferType
      ? session.bankTransferType === 'pse'
      : supportsBankTransferType(paymentProcessor, 'pse');
    return isPse ? { isPse } : { isSepaNonTokenized: true };
  }
  return { isBalance: !type };
};

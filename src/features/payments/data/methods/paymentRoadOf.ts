import type { BankTransferTypeEnum } from '@/backend_client';

import type { PaymentType } from './paymentMethodRules';
import { BANK_TRANSFER, PLATFORM } from './waysToPay';

/** `pse` and `sepa` pay this once; a saved mandate goes the road of a card. */
export type PaymentRoad = 'wallet' | 'pse' | 'sepa' | 'saved';

interface Chosen {
  paymentId?: number | string | null;
  paymentType?: PaymentType;
  bankTransferType?: BankTransferTypeEnum | null;
}

/** Which steps a payment takes. Nothing while there is no method to pay with. */
export const paymentRoadOf = ({ paymentId, paymentType, bankTransferType }: Chosen): PaymentRoad | undefined => {
  if (!paymentId) return undefined;
  if (paymentType === PLATFORM) return 'wallet';
  return paymentId === BANK_TRANSFER && bankTransferType ? bankTransferType : 'saved';
};

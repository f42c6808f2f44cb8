import type { BankTransferTypeEnum } from '@/backend_client';

import type { PaymentType } from './paymentMethodRules';
import { BANK_TRANSFER, PLATFORM } from './waysToPay';

/** The kinds of payment. `pse` and `sepa` are single transfers; a saved mandate is paid like a card. */
export type PaymentRoad = 'wallet' | 'pse' | 'sepa' | 'saved';

interface Chosen {
  paymentId?: number | string | null;
  paymentType?: PaymentType;
  bankTransferType?: BankTransferTypeEnum | null;
}

/** The kind of payment, which decides its steps; `undefined` without a method. */
export const paymentRoadOf = ({ paymentId, paymentType, bankTransferType }: Chosen): PaymentRoad | undefined => {
  if (!paymentId) return undefined;
  if (paymentType === PLATFORM) return 'wallet';
  return paymentId === BANK_TRANSFER && bankTransferType ? bankTransferType : 'saved';
};

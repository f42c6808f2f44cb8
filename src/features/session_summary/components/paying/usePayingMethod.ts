import type { ChargingSession } from '@/backend_client';
import { useSessionPaymentMethod } from '@/features/payments/components/session_method/useSessionPaymentMethod';

import { type SessionEvse, useIsCrossOperator } from '../useIsCrossOperator';

/** The method that would pay a finished session: never the balance, and at another operator only a saved one. */
export const usePayingMethod = (session: ChargingSession | undefined, evse: SessionEvse | undefined) => {
  const isCrossOperator = useIsCrossOperator(evse) && !session?.isPersonal;
  return { ...useSessionPaymentMethod({ skipBalance: true, isCrossOperator }), isCrossOperator };
};

export type PayingMethod = ReturnType<typeof usePayingMethod>;

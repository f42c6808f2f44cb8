import type { ChargingSession, EvseDetails } from '@/backend_client';
import { useTakesSavedMethodsOnly } from '@/features/locations/components/evse/useTakesSavedMethodsOnly';
import { useSessionPaymentMethod } from '@/features/payments/components/session_method/useSessionPaymentMethod';

export type SessionEvse = Partial<Pick<EvseDetails, 'id' | 'operatorId'>>;

/** The method that would pay a finished session: never the balance, and at another operator only a saved one. */
export const usePayingMethod = (session: ChargingSession | undefined, evse: SessionEvse | undefined) => {
  const isCrossOperator = useTakesSavedMethodsOnly(evse) && !session?.isPersonal;
  return { ...useSessionPaymentMethod({ skipBalance: true, isCrossOperator }), isCrossOperator };
};

export type PayingMethod = ReturnType<typeof usePayingMethod>;

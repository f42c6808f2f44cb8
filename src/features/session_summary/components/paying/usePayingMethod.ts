import type { ChargingSession, EvseDetails } from '@/backend_client';
import { useTakesSavedMethodsOnly } from '@/features/locations/components/evse/useTakesSavedMethodsOnly';
import {
  type SessionMethodOptions,
  useSessionPaymentMethod,
} from '@/features/payments/components/session_method/useSessionPaymentMethod';
import { usePaymentMethods } from '@/features/payments/data/methods/usePaymentMethods';

import { ownMethodOf } from '../../data/paying/ownMethodOf';

export type SessionEvse = Partial<Pick<EvseDetails, 'id' | 'operatorId'>>;

/**
 * The method that would pay a finished session: its own, unless the user has chosen another for it. At another operator
 * that is a saved one. The balance pays only what it was to pay.
 */
export const usePayingMethod = (session: ChargingSession | undefined, evse: SessionEvse | undefined) => {
  const { paymentMethods, paymentSettings } = usePaymentMethods();
  const own = session && ownMethodOf(session, { paymentMethods, paymentProcessor: paymentSettings?.paymentProcessor });
  // What began with another way to pay isn't at such a place, even if that isn't known any more.
  const mayBeElsewhere = !session?.isPersonal && (!own || own.paymentId !== undefined);
  const isCrossOperator = useTakesSavedMethodsOnly(evse) && mayBeElsewhere;
  const options: SessionMethodOptions = {
    isCrossOperator,
    skipBalance: !own?.isBalance,
    debt: own && { sessionId: session.id, own },
  };
  return {
    ...useSessionPaymentMethod(options),
    isCrossOperator,
    /** For the screen on which the user chooses another. */
    options,
  };
};

export type PayingMethod = ReturnType<typeof usePayingMethod>;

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
 * The method that would pay a finished session: the session's own, unless the user has chosen another. At another
 * operator it is a saved one. The balance only pays a session that it was meant to pay.
 */
export const usePayingMethod = (session: ChargingSession | undefined, evse: SessionEvse | undefined) => {
  const { paymentMethods, paymentSettings } = usePaymentMethods();
  const own = session && ownMethodOf(session, { paymentMethods, paymentProcessor: paymentSettings?.paymentProcessor });
  // A session that began with an unsaved method can't be another operator's, even if its EVSE is no longer known.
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
    /** The options for the screen on which the user chooses another method. */
    options,
  };
};

export type PayingMethod = ReturnType<typeof usePayingMethod>;

import { useEffect, useEffectEvent } from 'react';

import { selectIsOffline } from '@/app/state/genericAppState';
import { useAppSelector } from '@/app/state/hooks';
import type { EvseId } from '@/backend_client';
import type { ChargingSessionControl } from '@/features/active_session/components/control/useChargingSession';
import type { useSessionPaymentMethod } from '@/features/payments/components/session_method/useSessionPaymentMethod';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

interface Facts {
  evseId: EvseId;
  /** Whether another driver uses the EVSE. The user's own start wouldn't change the answer. */
  isTakenByOthers: boolean;
  control: ChargingSessionControl;
  method: ReturnType<typeof useSessionPaymentMethod>;
  /** Whether the driver has yet to choose a method. Until then there is nothing to check. */
  mustChoose: boolean;
  /** Whether a start is under way, which decides by itself. */
  isBusy: boolean;
}

/** Asks the backend whether a start would go through, whenever its answer may have changed. */
export const useCanStartCheck = ({ evseId, isTakenByOthers, control, method, mustChoose, isBusy }: Facts): void => {
  const { profile, hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  const isOffline = useAppSelector(selectIsOffline);
  const check = () => {
    if (!mustChoose && !isBusy && !isOffline) control.handleCheckCanStartSession(evseId, method);
  };

  const facts = JSON.stringify([
    mustChoose,
    method.paymentId,
    method.isPlatformPay,
    method.bankTransferType,
    profile?.balances?.[0]?.amount,
    hasEmailVerified,
    hasPhoneVerified,
    isTakenByOthers,
    isOffline,
    // If the screen opens during a start and that fails, the first check is still to be made.
    isBusy && control.isFetchingCanSessionStart,
  ]);
  const checkFor = useEffectEvent((_facts: string) => check());
  useEffect(() => checkFor(facts), [facts]);

  useFocusCallbacks({
    onFocus: () => !control.isFetchingCanSessionStart && check(),
    onBlur: () => control.sessionError && control.resetStartSession(),
  });
};

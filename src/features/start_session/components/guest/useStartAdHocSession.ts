import { useEffect, useEffectEvent, useState } from 'react';

import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useWaitForReturn } from '@/app/routes/useWaitForReturn';
import { useAppSelector, useAppStore } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { useSharedStart } from '@/features/active_session/components/control/useSharedStart';
import { endGuestStay } from '@/features/active_session/data/ongoing/guestStay';
import { useStartSessionErrors } from '@/features/active_session/data/refusals/useSessionErrors';
import { toSessionStartError } from '@/features/active_session/data/sessionErrors';
import {
  selectIsAdHoc,
  selectIsAdHocStepsCompleted,
  setIsAdHocStepsCompleted,
} from '@/features/auth/data/state/authenticationSlice';
import { useGetPaymentMethodsQuery } from '@/features/payments/data/methods/PaymentsEndpoints';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import type { Charger } from '../screen/Charger';
import { useLookBeforeStart } from '../screen/useLookBeforeStart';
import { useAdHocLogin } from './useAdHocLogin';

/** A guest's way: sign in, take the steps, start with the method that was added last. */
export const useStartAdHocSession = (charger: Charger) => {
  const store = useAppStore();
  const navigation = useAppNavigation();
  const leaveFor = useWaitForReturn();
  const oneAtATime = useOneAtATime();
  const { look, isLooking, seenPrice } = useLookBeforeStart(charger);
  const { sendStart, error, isLoading, reset } = useSharedStart();
  const { loginAsAdHoc, isAdHocLoading, hasLoginFailed } = useAdHocLogin();
  const isGuest = useAppSelector(selectIsAdHoc);
  const { currentData: methods } = useGetPaymentMethodsQuery(undefined, { skip: !isGuest });
  useFocusCallbacks({ onBlur: () => error && reset() });

  const paymentMethodId = methods?.at(-1)?.id;
  const [isStartDue, setStartDue] = useState(false);
  const start = useEffectEvent(async (methodId: number) => {
    if (!selectIsAdHocStepsCompleted(store.getState())) return;
    store.dispatch(setIsAdHocStepsCompleted(false));
    await sendStart({ evseId: charger.evse.id, paymentMethodId: methodId });
    if (!navigation.isFocused()) reset();
  });
  useEffect(() => {
    if (isStartDue && paymentMethodId !== undefined) void start(paymentMethodId);
  }, [isStartDue, paymentMethodId]);

  const startAdHocSession = () =>
    oneAtATime(async () => {
      setStartDue(false);
      store.dispatch(setIsAdHocStepsCompleted(false));
      // The guest decides anew.
      if ((await look()) === 'changed') return;
      if (!(await loginAsAdHoc())) return;
      if (navigation.isFocused()) await leaveFor(() => navigation.navigate('AdHocChargingSteps'));
      // However the steps were left, by the phone's back button too, an unfinished guest doesn't stay.
      if (selectIsAdHocStepsCompleted(store.getState())) setStartDue(true);
      else await store.dispatch(endGuestStay());
    });

  return {
    startAdHocSession,
    isLoading: isLooking || isAdHocLoading || isLoading,
    seenPrice,
    hasLoginFailed,
    sessionStartError: useStartSessionErrors(error && toSessionStartError(error)),
  };
};

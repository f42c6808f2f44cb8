import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useWaitForReturn } from '@/app/routes/useWaitForReturn';
import { useAppStore } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { userStay } from '@/app/state/userStay';
import { useToast } from '@/design_system';
import { useSharedStart } from '@/features/active_session/components/control/useSharedStart';
import { endGuestStay } from '@/features/active_session/data/ongoing/guestStay';
import { useStartSessionErrors } from '@/features/active_session/data/refusals/useSessionErrors';
import { toSessionStartError } from '@/features/active_session/data/sessionErrors';
import {
  selectIsAdHoc,
  selectIsAdHocStepsCompleted,
  setIsAdHocStepsCompleted,
} from '@/features/auth/data/state/authenticationSlice';
import { PaymentsEndpoints } from '@/features/payments/data/methods/PaymentsEndpoints';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import type { Charger } from '../screen/Charger';
import { useLookBeforeStart } from '../screen/useLookBeforeStart';
import { useAdHocLogin } from './useAdHocLogin';

const { getPaymentMethods } = PaymentsEndpoints.endpoints;

/** A guest's way: sign in, take the steps, start with the method that was added last. */
export const useStartAdHocSession = (charger: Charger) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const store = useAppStore();
  const navigation = useAppNavigation();
  const leaveFor = useWaitForReturn();
  const oneAtATime = useOneAtATime();
  const { look, isLooking, seenPrice } = useLookBeforeStart(charger);
  const { sendStart, error, isLoading, reset } = useSharedStart();
  const { loginAsAdHoc, isAdHocLoading, hasLoginFailed } = useAdHocLogin();
  useFocusCallbacks({ onBlur: () => error && reset() });

  const hasTakenSteps = () => {
    const state = store.getState();
    return selectIsAdHoc(state) && selectIsAdHocStepsCompleted(state);
  };
  const start = async () => {
    const { data: methods } = await store.dispatch(getPaymentMethods.initiate(undefined, { subscribe: false }));
    const paymentMethodId = methods?.at(-1)?.id;
    // The steps take minutes.
    const verdict = paymentMethodId === undefined ? 'unread' : await look(paymentMethodId);
    if (verdict === 'unread') showErrorToast(t('session:start.failure'));
    if (verdict !== 'same' || !hasTakenSteps() || !navigation.isFocused()) return;
    store.dispatch(setIsAdHocStepsCompleted(false));
    const isSameUser = userStay.sameUser();
    const session = await sendStart({ evseId: charger.evse.id, paymentMethodId });
    if (navigation.isFocused()) return;
    reset();
    if (!session && isSameUser()) showErrorToast(t('session:start.failure'));
  };

  const startAdHocSession = () =>
    oneAtATime(async () => {
      // Who only had to see a new price doesn't enter their card once more.
      if (hasTakenSteps()) return start();
      store.dispatch(setIsAdHocStepsCompleted(false));
      const verdict = await look();
      // The guest decides anew.
      if (verdict === 'changed' || verdict === 'left') return;
      if (!(await loginAsAdHoc())) return;
      if (navigation.isFocused()) await leaveFor(() => navigation.navigate('AdHocChargingSteps'));
      // However the steps were left, by the phone's back button too, an unfinished guest doesn't stay.
      if (hasTakenSteps()) await start();
      else void store.dispatch(endGuestStay());
    });

  return {
    startAdHocSession,
    isLoading: isLooking || isAdHocLoading || isLoading,
    seenPrice,
    hasLoginFailed,
    sessionStartError: useStartSessionErrors(error && toSessionStartError(error)),
  };
};

import { useTranslation } from '@/app/localisation/useTranslation';
import { answerOf } from '@/app/cache/answerOf';
import { FRESH } from '@/app/cache/FRESH';
import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { untilFound } from '@/app/cache/lost_answers/untilFound';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppStore } from '@/app/state/hooks';
import { PRESS_COUNTS_MS } from '@/app/state/PRESS_COUNTS_MS';
import { useToast } from '@/design_system';
import { useSharedStart } from '@/features/active_session/components/control/useSharedStart';
import { endGuestStay } from '@/features/active_session/data/ongoing/guestStay';
import { useStartSessionErrors } from '@/features/active_session/data/refusals/useSessionErrors';
import { toSessionStartError } from '@/features/active_session/data/sessionErrors';
import { SessionReads } from '@/features/active_session/data/SessionReads';
import {
  selectIsAdHoc,
  selectIsAdHocStepsCompleted,
  setIsAdHocStepsCompleted,
} from '@/features/auth/data/state/authenticationSlice';
import { mayBeOwnIdleCar } from '@/features/locations/data/evseRules';
import { PaymentsEndpoints } from '@/features/payments/data/methods/PaymentsEndpoints';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';
import { useVisit, type Visit } from '@/shared/visit/useVisit';

import type { Charger } from '../screen/Charger';
import { useLookBeforeStart } from '../screen/useLookBeforeStart';
import { useAdHocLogin } from './useAdHocLogin';

const { getPaymentMethods } = PaymentsEndpoints.endpoints;
const { checkCanSessionStart } = SessionReads.endpoints;

/** Starts a guest's session: signs them in, opens the steps, and pays with the method that was added last. */
export const useStartAdHocSession = (charger: Charger) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const store = useAppStore();
  const navigation = useAppNavigation();
  const { act, isActing } = useVisit('start');
  const { isPriceAsSeen, newPrice } = useLookBeforeStart(charger);
  const { sendStart, error, isLoading, reset } = useSharedStart();
  const { loginAsAdHoc, hasLoginFailed } = useAdHocLogin();
  useFocusCallbacks({ onBlur: () => error && reset() });

  const hasTakenSteps = () => {
    const state = store.getState();
    return selectIsAdHoc(state) && selectIsAdHocStepsCompleted(state);
  };
  const tellFailure = () => showErrorToast(t('session:start.failure'));
  /** Asks the backend whose car is plugged in, so that nobody enters a card just to hear "another's". */
  const isTaken = async (): Promise<boolean> => {
    if (!mayBeOwnIdleCar(charger.evse)) return false;
    const { error } = await store.dispatch(checkCanSessionStart.initiate({ evseId: charger.evse.id }, FRESH));
    return answerOf(error).status === 404;
  };
  /** An empty list is read again: the backend may list a new card only after a moment. */
  const readLastMethod = async () => {
    const forceRefetch = !getPaymentMethods.select()(store.getState()).data?.length;
    const { data } = await store.dispatch(getPaymentMethods.initiate(undefined, { forceRefetch, subscribe: false }));
    return data?.at(-1)?.id;
  };
  const start = async (visit: Visit) => {
    const end = Date.now() + PRESS_COUNTS_MS;
    const paymentMethodId = await untilFound(readLastMethod, askingPace.lateMs);
    // In a locked phone the wait stands still, and would end in a start once the guest takes it out again.
    if (paymentMethodId === undefined || Date.now() > end) return tellFailure();
    // Checked again, as the steps may have taken minutes.
    if (!(await isPriceAsSeen(visit)) || !hasTakenSteps()) return;
    store.dispatch(setIsAdHocStepsCompleted(false));
    const session = await sendStart({ evseId: charger.evse.id, paymentMethodId });
    if (visit.isHere()) return;
    reset();
    if (!session) tellFailure();
  };

  const startAdHocSession = () =>
    act(async (visit) => {
      // A guest who was only stopped by a new price needn't enter their card again.
      if (hasTakenSteps() && (await readLastMethod())) return start(visit);
      store.dispatch(setIsAdHocStepsCompleted(false));
      if (!(await isPriceAsSeen(visit)) || !(await loginAsAdHoc())) return;
      // The steps don't open for a user who has gone elsewhere.
      const mayGoOn = !(await isTaken()) && visit.isHere();
      if (!mayGoOn) tellFailure();
      const isBack = mayGoOn && (await visit.ask(() => navigation.navigate('AdHocChargingSteps')));
      // Forgets a guest who left the steps unfinished, even by the phone's back button.
      if (!hasTakenSteps()) void store.dispatch(endGuestStay());
      else if (isBack) await start(visit);
      else tellFailure();
    });

  return {
    startAdHocSession,
    isLoading: isActing || isLoading,
    newPrice,
    hasLoginFailed,
    sessionStartError: useStartSessionErrors(error && toSessionStartError(error)),
  };
};

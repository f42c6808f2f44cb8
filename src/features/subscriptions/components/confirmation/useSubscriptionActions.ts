import { useState } from 'react';

import { api } from '@/app/cache/api';
import { isStillSo } from '@/app/cache/isStillSo';
import { readAgain } from '@/app/cache/readAgain';
import { SubscriptionsApiTag } from '@/app/cache/tags';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { RootState } from '@/app/state/RootState';
import { useAppSelector, useAppStore } from '@/app/state/hooks';
import { userStay } from '@/app/state/userStay';
import type { SubscriptionPlan, UserSubscription } from '@/backend_client';
import { useToast } from '@/design_system';
import { DEFAULT_TOAST_DURATION } from '@/design_system/components/toast/ToastRequest';
import { prepareTermsFormForApi, type TermsFormValues } from '@/features/auth/data/terms/termsForm';
import { usePayDebt } from '@/features/payments/components/authentication/usePayDebt';
import { useAddCardPaymentMethod } from '@/features/payments/components/adding/useAddCardPaymentMethod';
import { usePaymentMethods } from '@/features/payments/data/methods/usePaymentMethods';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';
import { useVisit, type Visit } from '@/shared/visit/useVisit';

import { ActionType } from '../../data/actions/ActionType';
import {
  activateSubscription,
  cancelAuthentication,
  cancelSubscription,
  mustActivateAgain,
  notActivated,
  notCancelled,
  type Outcome,
} from '../../data/actions/subscriptionActions';
import { planDebt } from '../../data/actions/planDebt';
import { isUnpaid } from '../../data/isUnpaid';
import { getPaymentMethodSubscriptions } from '../../data/plans/planPayment';
import { readOwnPlan, selectPlan, selectUserSubscription } from '../../data/SubscriptionsEndpoints';
import { selectSubscriptionPaymentMethod } from '../../data/subscriptionsSlice';
import { usePaymentMethodSubscriptions } from '../usePaymentMethodSubscriptions';
import { askToActivateAgain } from './askToActivateAgain';
import { PLAN, useActionSteps } from './useActionSteps';
import { usePlanLines } from './usePlanLines';

const LONG = { visibilityTime: 3 * DEFAULT_TOAST_DURATION };

interface Options {
  onCloseModal: () => void;
  onActionEnd?: () => void;
}

/** Carries out what the user has confirmed, one thing at a time, and tells what came of it. */
export const useSubscriptionActions = ({ onCloseModal, onActionEnd }: Options) => {
  const { t } = useTranslation();
  const store = useAppStore();
  const { dispatch } = store;
  const { showToast, showErrorToast } = useToast();
  const { handleAddCard } = useAddCardPaymentMethod();
  const { paymentMethods } = usePaymentMethods();
  const choice = useAppSelector(selectSubscriptionPaymentMethod);
  const steps = useActionSteps();
  const linesOf = usePlanLines();
  const billingOf = usePaymentMethodSubscriptions();
  const { act, isActing } = useVisit(PLAN);
  const { pay: payDebt } = usePayDebt(PLAN);
  const [running, setRunning] = useState<'action' | 'cancelSCA'>();
  const [error, setError] = useState<string>();

  const show = ({ closes, toast, isDone, addsCard, error: reason }: Outcome) => {
    setError(reason);
    // The notice of a failed payment stays until that is made: no other button does so.
    if (closes && !isUnpaid(selectUserSubscription(store.getState()))) onCloseModal();
    if (toast?.type === 'error') showErrorToast(toast.text, toast.isLong ? LONG : undefined);
    else if (toast) showToast(toast.type, toast.text, toast.isLong ? LONG : undefined);
    if (isDone) triggerFeedback('impactHeavy');
    if (addsCard) void handleAddCard();
    else onActionEnd?.();
  };

  const run = (action: (visit: Visit) => Promise<Outcome>, kind: typeof running = 'action') =>
    act(async (visit) => {
      const tell = userStay.forThisUser(show);
      setError(undefined);
      setRunning(kind);
      tell(await action(visit).finally(() => setRunning(undefined)));
    });

  /** Tells a user who is still here what has changed, and one who has left only that nothing was done. */
  const decideAnew = (visit: Visit, news: readonly string[], notDone: Outcome): Outcome =>
    visit.isHere() ? { toast: { type: 'warning', text: news.join('\n'), isLong: true } } : notDone;

  const activate = (type: ActionType, plan: SubscriptionPlan, values: TermsFormValues) =>
    run(async (visit) => {
      // What is owed for a plan is paid also once nobody else can buy it.
      const now = (state: RootState) =>
        linesOf.ofOffer(selectPlan(state, plan.id) ?? plan, selectUserSubscription(state));
      const read = async () => {
        const answers = [dispatch(readAgain(SubscriptionsApiTag.SubscriptionPlans)), dispatch(readOwnPlan())];
        return (await Promise.all(answers)).every(Boolean);
      };
      const verdict = await dispatch(isStillSo({ seen: now(store.getState()), now, read }));
      if (verdict === 'left') return {};
      if (verdict === 'unread') return notActivated(t);
      // The question closes, as the new price stands in the plan's row.
      if (verdict !== 'same') return { ...decideAnew(visit, verdict.news, notActivated(t)), closes: true };
      const { payment } = billingOf(plan);
      return activateSubscription(steps, type, { plan, payment, terms: prepareTermsFormForApi(values) });
    });

  /** `held` is the plan as the question showed it. */
  const cancel = (held: UserSubscription) =>
    run(async (visit) => {
      // More may be due by now, or another plan was begun on another phone.
      const verdict = await dispatch(
        isStillSo({
          seen: linesOf.ofDebt(held),
          now: (state) => linesOf.ofDebt(selectUserSubscription(state)),
          read: () => dispatch(readOwnPlan()),
        }),
      );
      if (verdict === 'left') return {};
      if (typeof verdict === 'object') return decideAnew(visit, verdict.news, { ...notCancelled(t), closes: true });
      return cancelSubscription(steps);
    });

  const payWhatIsDue = async () => {
    const paymentId = getPaymentMethodSubscriptions(choice, paymentMethods)?.id;
    if (paymentId === undefined) return showErrorToast(t('subscriptionPlans:payment_failed'));
    setError(undefined);
    await payDebt(dispatch(planDebt(paymentId, linesOf.ofDebt)), (end) => {
      if ((end === 'paid' || end === 'open') && !isUnpaid(selectUserSubscription(store.getState()))) onCloseModal();
      if (end === 'paid') triggerFeedback('impactHeavy');
      dispatch(api.util.invalidateTags([SubscriptionsApiTag.CanUseChargingAllowance]));
      onActionEnd?.();
    });
  };

  const pay = async (values: TermsFormValues) => {
    const { held } = steps;
    const mustBeginAgain = (own: UserSubscription) => mustActivateAgain(own, billingOf(own.plan).payment);
    if (!held || !mustBeginAgain(held)) return payWhatIsDue();
    // Awaited, so that the form takes no second press meanwhile.
    if (!(await askToActivateAgain(t, held.plan))) return;
    // While the question was open, the plan may have been paid, or replaced by another.
    const now = selectUserSubscription(store.getState());
    if (now?.plan.id === held.plan.id && mustBeginAgain(now)) await activate(ActionType.Failed, held.plan, values);
  };

  return {
    loading: isActing && running !== 'cancelSCA',
    loadingCancelSCA: running === 'cancelSCA',
    error,
    activateSubscription: activate,
    payFailedPayment: pay,
    cancelSubscription: cancel,
    handleCancelSca: (transactionId: number) => run(() => cancelAuthentication(steps, transactionId), 'cancelSCA'),
  };
};

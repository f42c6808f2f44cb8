import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { useAskBank } from '@/features/payments/components/authentication/useAskBank';
import { openPayments } from '@/features/payments/data/wallet/openPayments';

import type { ActionSteps } from '../../data/actions/subscriptionActions';
import { readSubscriptionSettingsAgain } from '../../data/SubscriptionsEndpoints';
import { useSubscriptionData } from '../../data/useSubscriptionData';
import { useSubscriptionMutations } from '../../data/useSubscriptionMutations';
import { useDueAmount } from '../useDueAmount';

/** The one name for all that the user does and pays for a plan, so that two actions don't pay what is due twice. */
export const PLAN = 'plan';

/** The requests, bank questions and texts that the actions on a subscription need. */
export const useActionSteps = (): ActionSteps => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { userSubscription } = useSubscriptionData();
  const { activate, cancel, cancelSCA } = useSubscriptionMutations();
  const { askBank, closePage } = useAskBank();

  return {
    t,
    held: userSubscription,
    dueAmount: useDueAmount(userSubscription),
    activate,
    cancel: () => cancel(),
    cancelSCA: async (transactionId) => {
      const result = await cancelSCA(transactionId);
      if (!result.error) closePage();
      return result;
    },
    readSettings: async () => {
      const settings = await dispatch(readSubscriptionSettingsAgain());
      // A payment that has done its work must not pass for one of the next debt.
      if (settings?.userSubscription?.fees?.totalAmount.due === 0) dispatch(openPayments.forget(PLAN));
      return settings;
    },
    authenticateDue: (payment) => dispatch(openPayments.ask(PLAN, payment, askBank)),
    settleDue: (transactionId) => {
      if (transactionId) dispatch(openPayments.keep(PLAN, { transactionId }));
      return dispatch(openPayments.settle(PLAN));
    },
  };
};

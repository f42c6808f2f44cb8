import { useCallback } from 'react';

import { answerOf } from '@/app/cache/answerOf';

import {
  SubscriptionsCacheKeys,
  useActivateSubscriptionPlanMutation,
  useCancelSubscriptionPlanMutation,
  useCancelTransactionSCAMutation,
} from './SubscriptionsEndpoints';

/** What a user can do with a subscription. Every screen sees the state of the one cancellation. */
export const useSubscriptionMutations = () => {
  const [activate] = useActivateSubscriptionPlanMutation();
  const [cancelSCA] = useCancelTransactionSCAMutation();
  const [cancel, { error, isError, isSuccess, reset }] = useCancelSubscriptionPlanMutation({
    fixedCacheKey: SubscriptionsCacheKeys.CancelSubscription,
  });
  const isOver = isError || isSuccess;
  return {
    activate,
    cancel,
    cancelSCA,
    /** Whether the cancellation was refused because an amount due could not be billed. */
    shouldShowErrorCancelAlert: answerOf(error).status === 404,
    resetMutationsState: useCallback(() => {
      if (isOver) reset();
    }, [isOver, reset]),
  };
};

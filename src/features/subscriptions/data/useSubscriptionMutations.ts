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
  const [cancel, cancelRequest] = useCancelSubscriptionPlanMutation({
    fixedCacheKey: SubscriptionsCacheKeys.CancelSubscription,
  });
  const [cancelSCA, scaRequest] = useCancelTransactionSCAMutation();

  const isCancelOver = cancelRequest.isError || cancelRequest.isSuccess;
  const isScaOver = scaRequest.isError || scaRequest.isSuccess;
  const { reset: resetCancel } = cancelRequest;
  const { reset: resetSca } = scaRequest;
  const resetMutationsState = useCallback(() => {
    if (isCancelOver) resetCancel();
    if (isScaOver) resetSca();
  }, [isCancelOver, isScaOver, resetCancel, resetSca]);

  return {
    activate,
    cancel,
    cancelSCA,
    cancelState: {
      isError: cancelRequest.isError,
      isSuccess: cancelRequest.isSuccess || scaRequest.isSuccess,
      error: cancelRequest.error ?? scaRequest.error,
      /** An amount due could not be billed. */
      shouldShowErrorCancelAlert: answerOf(cancelRequest.error).status === 404,
    },
    resetMutationsState,
  };
};

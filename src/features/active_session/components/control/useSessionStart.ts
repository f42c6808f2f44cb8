import { useEffect } from 'react';

import { answerOf } from '@/app/cache/answerOf';
import { mayHaveActed } from '@/app/cache/lost_answers/mayHaveActed';
import { readAgain } from '@/app/cache/readAgain';
import { PaymentApiTag, SessionApiTag } from '@/app/cache/tags';
import { useAppDispatch } from '@/app/state/hooks';
import type { EvseId } from '@/backend_client';
import { hasWalletSCAtransaction } from '@/features/payments/data/processor/transactionRules';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import { type PayingMethod, startPayload, type StartWish } from '../../data/rules/startPayload';
import { SessionEndpoints, useLazyCheckCanSessionStartQuery } from '../../data/SessionEndpoints';
import { useHoldByWallet } from './useHoldByWallet';
import { useSharedStart } from './useSharedStart';

const { util } = SessionEndpoints;

/** The check before a start and the start itself, both with the method that is to pay. */
export const useSessionStart = () => {
  const dispatch = useAppDispatch();
  const holdByWallet = useHoldByWallet();
  const [check, checked] = useLazyCheckCanSessionStartQuery();
  const { sendStart, error, isLoading, reset } = useSharedStart();

  // A check that got no answer says nothing about the start, which then decides by itself.
  const refusal = mayHaveActed(checked.error) ? undefined : checked.error;
  // A method that was deleted on another device is unknown to the backend, and still named here.
  const startError = refusal ?? error;
  const isMethodUnknown = answerOf(startError).status === 418;
  useEffect(() => {
    if (isMethodUnknown) void dispatch(readAgain(PaymentApiTag.GetPayments));
  }, [isMethodUnknown, dispatch]);

  const handleCheckCanStartSession = useStableCallback((evseId: EvseId, method: PayingMethod) => {
    const payload = startPayload({ evseId }, method);
    const earlier = dispatch(util.getRunningQueryThunk('checkCanSessionStart', payload));
    void check(payload);
    // What has changed since then may have been the very reason for a refusal.
    if (earlier) dispatch(util.invalidateTags([SessionApiTag.CheckCanSessionStart]));
  });

  /** Never fails: false after a refusal, which shows in the shared state. */
  const handleStartSession = useStableCallback(
    async (wish: StartWish & { currencyCode?: string }, method: PayingMethod) => {
      const session = await sendStart(startPayload(wish, method));
      const transaction = session?.scaPendingTransaction;
      if (transaction && method.isPlatformPay && hasWalletSCAtransaction(transaction))
        await holdByWallet(transaction, wish.currencyCode);
      return session !== undefined;
    },
  );

  return {
    handleCheckCanStartSession,
    hasCheckSessionStartFailed: refusal !== undefined,
    // A press in the moment before the first check is under way would be lost to it.
    isFetchingCanSessionStart: checked.isUninitialized || checked.isFetching,
    handleStartSession,
    isLoadingStartSession: isLoading,
    resetStartSession: reset,
    startError,
  };
};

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

/** The check before a start, and the start itself. Both are sent with the method that is to pay. */
export const useSessionStart = () => {
  const dispatch = useAppDispatch();
  const holdByWallet = useHoldByWallet();
  const [check, checked] = useLazyCheckCanSessionStartQuery();
  const { sendStart, error, isLoading, reset } = useSharedStart();

  // A check that got no answer says nothing about the start, which then decides by itself.
  const refusal = mayHaveActed(checked.error) ? undefined : checked.error;
  // The backend doesn't know the method, which was deleted on another device: the list is read again.
  const startError = refusal ?? error;
  const isMethodUnknown = answerOf(startError).status === 418;
  useEffect(() => {
    if (isMethodUnknown) void dispatch(readAgain(PaymentApiTag.GetPayments));
  }, [isMethodUnknown, dispatch]);

  const handleCheckCanStartSession = useStableCallback((evseId: EvseId, method: PayingMethod) => {
    const payload = startPayload({ evseId }, method);
    const earlier = dispatch(util.getRunningQueryThunk('checkCanSessionStart', payload));
    void check(payload);
    // Asked once more if a check was under way: it may be refused for something that has changed since.
    if (earlier) dispatch(util.invalidateTags([SessionApiTag.CheckCanSessionStart]));
  });

  /** Never throws; false after a refusal, which the shared state contains. */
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
    // True from the beginning: a press before the first check has begun would be lost.
    isFetchingCanSessionStart: checked.isUninitialized || checked.isFetching,
    handleStartSession,
    isLoadingStartSession: isLoading,
    resetStartSession: reset,
    startError,
  };
};

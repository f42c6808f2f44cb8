import { useEffect, useState } from 'react';

import { api } from '@/app/cache/api';
import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import { useLeave } from '@/app/routes/useLeave';
import { useAppStore } from '@/app/state/hooks';
import { type PaymentTransaction, PaymentTransactionStatusEnum } from '@/backend_client';
import { useVisit, type Visit } from '@/shared/visit/useVisit';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { ConfirmScaWebViewState, selectConfirmScaWebViewState } from '../../data/paymentSlice';
import { PaymentProcessorService } from '../../data/processor/PaymentProcessorService';
import { processorFor } from '../../data/processor/processorFor';
import { isPaymentProcessorWithSdk } from '../../data/processor/processorRules';
import { statusOf } from '../../data/processor/transactionRules';
import type { PurchaseOutcome } from '../../data/wallet/buyPackage';
import {
  useCancelScaTransactionMutation,
  useLazyGetTopUpScaTransactionQuery,
  WALLET_TAGS,
} from '../../data/wallet/TopUpEndpoints';
import { useConfirmScaWeb } from '../authentication/useConfirmScaWeb';
import { useIsAtBank } from '../pages/useIsAtBank';
import { usePurchaseFailure } from './usePurchaseFailure';
import { useStatusPoll } from './useStatusPoll';

interface Purchase {
  visit: Visit;
  close: () => void;
  onBought: () => void;
}

interface Authentication {
  transaction: PaymentTransaction;
  /** "asking": in the processor's sheet or on the bank's page; "waiting": for the backend's word. */
  stage: 'offered' | 'asking' | 'waiting';
  isHidden?: boolean;
  /** The processor's sheet was closed or has failed, so the backend may never have anything to say. */
  isAbandoned?: boolean;
}

const { Pending, Finalized } = PaymentTransactionStatusEnum;
const POLLS_AFTER_ABANDONING = 3;

/** A top-up that the user has to confirm to their bank, from the offer to the outcome. A paid one closes the screen. */
export const useTopUpScaModalActions = ({ scaTransactionId }: { scaTransactionId?: number } = {}) => {
  const store = useAppStore();
  const leave = useLeave();
  const tellFailure = usePurchaseFailure();
  const known = usePaymentMethods().paymentSettings?.paymentProcessor?.type;
  const { confirmWebSca } = useConfirmScaWeb();
  const [fetchTopUpScaTransaction] = useLazyGetTopUpScaTransactionQuery();
  const [cancel, { isLoading: isCancelScaLoading }] = useCancelScaTransactionMutation();
  const { act } = useVisit();
  const [open, setOpen] = useState<Authentication | null>(null);
  useIsAtBank(open?.stage === 'asking');
  const moveTo = (stage: Authentication['stage'], isAbandoned = false) =>
    setOpen((current) => current && { ...current, stage, isAbandoned });

  const conclude = (status: PaymentTransaction['status']) => {
    setOpen(null);
    if (status !== Finalized) return tellFailure('ErrorToast');
    store.dispatch(api.util.invalidateTags(WALLET_TAGS));
    leave();
  };

  const cancelSca = () => {
    if (open) void cancel(open.transaction.id);
    setOpen(null);
  };

  const readStatus = async (id: number) => statusOf((await fetchTopUpScaTransaction(id)).data);

  const awaitedId = open?.stage === 'waiting' ? open.transaction.id : undefined;
  useStatusPoll(awaitedId, readStatus, (status, polls) => {
    if (status !== Pending) return conclude(status);
    if (!open?.isAbandoned || polls < POLLS_AFTER_ABANDONING) return;
    if (open.isHidden) cancelSca();
    else moveTo('offered');
  });

  useEffect(() => {
    if (!scaTransactionId) return undefined;
    let isWanted = true;
    // A phone that the bank's question has woken may have no network yet, and its user would buy the package anew.
    void untilAnswered(async () => isWanted && (await fetchTopUpScaTransaction(scaTransactionId).unwrap())).then(
      (transaction) => {
        if (isWanted && transaction && transaction.status === Pending) setOpen({ transaction, stage: 'offered' });
      },
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [scaTransactionId, fetchTopUpScaTransaction]);

  /** Goes on from what a purchase with a saved method came to; `close` closes the screen's own confirmation. */
  const follow = async (purchase: PurchaseOutcome, { visit, close, onBought }: Purchase) => {
    if (purchase.kind === 'dropped') return;
    if (purchase.kind === 'waiting' && purchase.transactionId) {
      const { data: transaction, isError } = await fetchTopUpScaTransaction(purchase.transactionId);
      if (isError || !transaction || !visit.isHere()) {
        // Nobody will be asked, so the bank isn't left waiting.
        void cancel(purchase.transactionId);
        return tellFailure();
      }
      const status = statusOf(transaction);
      if (status === Pending) setOpen({ transaction, stage: 'offered' });
      else conclude(status);
    } else if (purchase.kind === 'bought') onBought();
    else tellFailure();
    close();
  };

  const handlePayNow = () =>
    act(async () => {
      if (!open?.transaction.scaMeta) return;
      const { id, scaMeta } = open.transaction;
      moveTo('asking');
      const processor = await store.dispatch(processorFor(open.transaction, known));
      if (isPaymentProcessorWithSdk(processor)) {
        // Whatever the sheet says, the backend knows better.
        const answer = await PaymentProcessorService.completePayment(processor, scaMeta).catch((error: unknown) => ({
          error,
        }));
        return moveTo('waiting', Boolean(answer?.error));
      }
      if (await confirmWebSca({ transactionId: id, paymentMethodResponse: scaMeta })) return moveTo('waiting');
      // The bank may have decided just before its page was closed.
      const status = await readStatus(id);
      if (status === Pending) moveTo('offered');
      else conclude(status);
    });

  const handleCancel = async () => {
    if (open && open.stage !== 'offered') return setOpen({ ...open, isHidden: true });
    await act(async () => {
      if (open) await cancel(open.transaction.id);
      setOpen(null);
    });
  };

  const handleBlur = () => {
    // Read at this very moment: the bank's page takes the focus before this screen is drawn again.
    if (selectConfirmScaWebViewState(store.getState()) === ConfirmScaWebViewState.PAYMENT_IN_PROGRESS) return;
    if (open?.stage === 'offered' || open?.isAbandoned) return cancelSca();
    // It may have been paid since the last poll.
    if (open) store.dispatch(api.util.invalidateTags(WALLET_TAGS));
    setOpen(null);
  };

  return {
    /** While its modal is to be shown. */
    scaTransaction: open && !open.isHidden ? open.transaction : undefined,
    isScaLoading: open !== null && open.stage !== 'offered',
    isWaitingForScaResult: awaitedId !== undefined,
    isCancelScaLoading,
    follow,
    handlePayNow,
    handleCancel,
    handleBlur,
  };
};

export type TopUpSca = ReturnType<typeof useTopUpScaModalActions>;

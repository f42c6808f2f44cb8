import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';

import { api } from '@/app/cache/api';
import { useLeave } from '@/app/routes/useLeave';
import type { RootState } from '@/app/state/RootState';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { type PaymentTransaction, PaymentTransactionStatusEnum } from '@/backend_client';

import {
  ConfirmScaWebViewState,
  isPaymentProcessorWithSdk,
  PaymentProcessorService,
  selectConfirmScaWebViewState,
  TRANSACTION_POLL_MS,
  useCancelScaTransactionMutation,
  useLazyGetTopUpScaTransactionQuery,
  usePaymentMethods,
  WALLET_TAGS,
} from '../../data';
import type { PurchaseOutcome } from '../../data/wallet/buyPackage';
import { useConfirmScaWeb } from '../authentication/useConfirmScaWeb';
import { usePurchaseFailure } from './usePurchaseFailure';

interface Authentication {
  transaction: PaymentTransaction;
  /** "asking": in the processor's sheet or on the bank's page; "waiting": for the backend's word. */
  stage: 'offered' | 'asking' | 'waiting';
  isHidden?: boolean;
}

const { Pending, Finalized } = PaymentTransactionStatusEnum;

/** A top-up that the user has to confirm to their bank, from the offer to the outcome. A paid one closes the screen. */
export const useTopUpScaModalActions = ({ scaTransactionId }: { scaTransactionId?: number } = {}) => {
  const store = useStore<RootState>();
  const leave = useLeave();
  const tellFailure = usePurchaseFailure();
  const processor = usePaymentMethods().paymentSettings?.paymentProcessor?.type;
  const { confirmWebSca } = useConfirmScaWeb();
  const [read] = useLazyGetTopUpScaTransactionQuery();
  const [cancel, { isLoading: isCancelScaLoading }] = useCancelScaTransactionMutation();
  const alone = useOneAtATime();
  const [open, setOpen] = useState<Authentication | null>(null);
  const moveTo = (stage: Authentication['stage']) => setOpen((current) => current && { ...current, stage });

  const conclude = (status: PaymentTransaction['status']) => {
    setOpen(null);
    if (status !== Finalized) return tellFailure('ErrorToast');
    store.dispatch(api.util.invalidateTags(WALLET_TAGS));
    leave();
  };

  /** What can't be read counts as still open. */
  const readStatus = async (id: number) => (await read(id)).data?.status ?? Pending;

  const awaitedId = open?.stage === 'waiting' ? open.transaction.id : undefined;
  const poll = useEffectEvent((id: number, wait: AbortController) =>
    readStatus(id).then((status) => {
      if (status === Pending || wait.signal.aborted) return;
      wait.abort();
      conclude(status);
    }),
  );
  useEffect(() => {
    if (!awaitedId) return;
    const wait = new AbortController();
    const timer = setInterval(() => void poll(awaitedId, wait), TRANSACTION_POLL_MS);
    void poll(awaitedId, wait);
    return () => {
      wait.abort();
      clearInterval(timer);
    };
  }, [awaitedId]);

  useEffect(() => {
    if (!scaTransactionId) return;
    void read(scaTransactionId).then(({ data: transaction, isError }) => {
      if (!isError && transaction?.status === Pending) setOpen({ transaction, stage: 'offered' });
    });
  }, [scaTransactionId, read]);

  /** Goes on from what a purchase with a saved method came to; `close` closes the screen's own confirmation. */
  const follow = async (purchase: PurchaseOutcome, { close, onBought }: Record<'close' | 'onBought', () => void>) => {
    if (purchase.kind === 'dropped') return;
    if (purchase.kind === 'waiting' && purchase.transactionId) {
      const { data: transaction, isError } = await read(purchase.transactionId);
      if (isError || !transaction) return tellFailure();
      setOpen({ transaction, stage: 'offered' });
    } else if (purchase.kind === 'bought') onBought();
    else tellFailure();
    close();
  };

  const handlePayNow = () =>
    alone(async () => {
      if (!open?.transaction.scaMeta) return;
      const { id, scaMeta } = open.transaction;
      moveTo('asking');
      if (isPaymentProcessorWithSdk(processor)) {
        // Whatever the sheet says, the backend knows better.
        await PaymentProcessorService.completePayment(processor, scaMeta).catch(() => {});
        return moveTo('waiting');
      }
      if (await confirmWebSca({ transactionId: id, paymentMethodResponse: scaMeta })) return moveTo('waiting');
      // The bank may have decided just before its page was closed.
      const status = await readStatus(id);
      if (status === Pending) moveTo('offered');
      else conclude(status);
    });

  const handleCancel = async () => {
    if (open && open.stage !== 'offered') return setOpen({ ...open, isHidden: true });
    await alone(async () => {
      if (open) await cancel(open.transaction.id);
      setOpen(null);
    });
  };

  const handleBlur = () => {
    // Read at this very moment: the bank's page takes the focus before this screen is drawn again.
    if (selectConfirmScaWebViewState(store.getState()) === ConfirmScaWebViewState.PAYMENT_IN_PROGRESS) return;
    if (open?.stage === 'offered') void cancel(open.transaction.id);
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

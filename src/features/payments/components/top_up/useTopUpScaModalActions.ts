/*
 * Translates the purchase in the store into what the bank confirmation modal needs: a transaction,
 * flags and handlers. The handlers only dispatch; the purchase's stage then changes in the store
 * and comes back as new flags. Given a `scaTransactionId`, the hook also offers that payment by
 * itself.
 */
import { useIsFocused } from '@react-navigation/core';
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import { selectPurchase } from '../../data/paymentSlice';
import { leaveQuestion, turnAway } from '../../data/wallet/cancelPurchase';
import { offerPayment, payNow } from '../../data/wallet/confirmPurchase';
import { isAsked, isRunning } from '../../data/wallet/purchase';
import { useGetTopUpScaTransactionQuery } from '../../data/wallet/TopUpEndpoints';
import { useAskBank } from '../authentication/useAskBank';

/** The state of a top-up that the user has to confirm to their bank, and what they can do about it. */
export const useTopUpScaModalActions = ({ scaTransactionId }: { scaTransactionId?: number } = {}) => {
  const dispatch = useAppDispatch();
  const isInView = useIsFocused();
  // It is a dependency of the effect below, so it has to stay the same function when focus
  // changes, or the payment would be offered again each time.
  const isHere = useStableCallback(() => isInView);
  const { askBank } = useAskBank();
  const purchase = useAppSelector(selectPurchase);
  const stage = purchase?.stage;
  const askedId = isAsked(purchase) ? purchase?.transactionId : undefined;
  // `currentData` is empty while a different id loads, so the modal never shows the previous
  // payment's amount.
  const { currentData: transaction } = useGetTopUpScaTransactionQuery(askedId ?? skipToken);

  useEffect(() => {
    if (scaTransactionId) void dispatch(offerPayment(scaTransactionId, isHere));
  }, [scaTransactionId, dispatch, isHere]);

  // Cancelling is taken out of `isScaLoading`, so only the pressed button shows a loader. Out of
  // view, the transaction is withheld and the modal closes, while the purchase stays in the store.
  return {
    /** Set while the modal should be open. */
    scaTransaction: isInView ? transaction : undefined,
    isScaLoading: isRunning(purchase) && stage !== 'cancelling',
    isWaitingForScaResult: stage === 'waiting',
    isCancelScaLoading: stage === 'cancelling',
    handlePayNow: () => void dispatch(payNow(askBank)),
    handleCancel: () => dispatch(turnAway()),
    handleBlur: () => dispatch(leaveQuestion()),
  };
};

export type TopUpSca = ReturnType<typeof useTopUpScaModalActions>;

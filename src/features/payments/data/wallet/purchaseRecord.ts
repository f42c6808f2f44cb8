import { nanoid } from '@reduxjs/toolkit';

import { api } from '@/app/cache/api';
import { PaymentApiTag, ProfileApiTag, TopUpApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { PaymentTransaction } from '@/backend_client';

import { PURCHASE_NOTE, selectPurchase, setPurchase } from '../paymentSlice';
import { keptPayments } from './keptPayments';
import { afterReading, afterRestart, isEnded, isOnlyInWallet, type Purchase, type PurchaseChange } from './purchase';

/** All that a top-up changes. It may also switch the automatic top-up on. */
export const WALLET_TAGS = [ProfileApiTag.Profile, PaymentApiTag.GetBalanceHistory, TopUpApiTag.GetTopUpStatus];

const write =
  (purchase: Purchase | null): AppThunk =>
  (dispatch) => {
    dispatch(setPurchase(purchase));
    const isOpen = purchase && !isEnded(purchase);
    dispatch(isOpen ? keptPayments.keep(PURCHASE_NOTE, purchase) : keptPayments.forget(PURCHASE_NOTE));
  };

/** Writes the purchase's record: in the store, and on the phone until the outcome is known. Nothing else writes it. */
export const purchaseRecord = {
  begin:
    (first: Omit<Purchase, 'id' | 'at'>): AppThunk<Purchase> =>
    (dispatch) => {
      const purchase = { ...first, id: nanoid(), at: Date.now() };
      dispatch(write(purchase));
      return purchase;
    },

  /** The latest purchase. It may have been left open at a sign-out, or be open in another tab of the browser. */
  latest: (): AppThunk<Purchase | null> => (dispatch, getState) => {
    const purchase = selectPurchase(getState());
    const left = !purchase || isEnded(purchase) ? afterRestart(dispatch(keptPayments.read(PURCHASE_NOTE))) : null;
    if (!left || left.id === purchase?.id) return purchase;
    dispatch(write(left));
    return left;
  },

  /** Changes the purchase; false, without any change, once it has ended or the user has left. */
  move:
    ({ id }: Purchase, change: PurchaseChange): AppThunk<boolean> =>
    (dispatch, getState) => {
      const current = selectPurchase(getState());
      if (current?.id !== id || isEnded(current)) return false;
      dispatch(write(change && { ...current, at: Date.now(), ...change }));
      // The request itself has the wallet read again, unless the payment had to be confirmed after it.
      if (change?.stage === 'bought' && (current.stage !== 'sending' || current.transactionId))
        dispatch(api.util.invalidateTags(WALLET_TAGS));
      return true;
    },

  /** Takes over the status of a payment that any screen has read, if it is this purchase's. */
  hear:
    (transactionId: PaymentTransaction['id'], transaction: PaymentTransaction): AppThunk =>
    (dispatch, getState) => {
      const purchase = selectPurchase(getState());
      const change = purchase?.transactionId === transactionId ? afterReading(purchase, transaction) : undefined;
      if (purchase && change !== undefined) dispatch(purchaseRecord.move(purchase, change));
    },

  /** Call this when the user was told of the purchase's stage. */
  markTold: (): AppThunk => (dispatch, getState) => {
    const purchase = selectPurchase(getState());
    if (purchase) dispatch(write({ ...purchase, isNews: false }));
  },

  /**
   * For a user who is back from the bank's page. `isPaid`: they have made the transfer, and know of it. Else they may
   * still have paid, and a new credit in the wallet will show it.
   */
  leaveBank:
    (isPaid: boolean): AppThunk =>
    (dispatch, getState) => {
      const purchase = selectPurchase(getState());
      if (isOnlyInWallet(purchase)) dispatch(purchaseRecord.move(purchase, isPaid ? null : { stage: 'unknown' }));
    },

  /** Drops a purchase whose answer was lost, as another credit has arrived that looks like its own. */
  loseTrace: (): AppThunk => (dispatch, getState) => {
    if (isOnlyInWallet(selectPurchase(getState()))) dispatch(write(null));
  },
};

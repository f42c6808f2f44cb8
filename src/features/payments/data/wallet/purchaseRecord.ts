import { nanoid } from '@reduxjs/toolkit';

import { api } from '@/app/cache/api';
import { PaymentApiTag, ProfileApiTag, TopUpApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import type { PaymentTransaction } from '@/backend_client';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { paymentNotes } from '../paymentNotes';
import { PURCHASE_NOTE, selectPurchase, setPurchase } from '../paymentSlice';
import { leftPurchases } from './leftPurchases';
import { afterReading, afterRestart, isEnded, isOnlyInWallet, type Purchase, type PurchaseChange } from './purchase';

/** What a top-up changes; it may also have switched the automatic one on. */
export const WALLET_TAGS = [ProfileApiTag.Profile, PaymentApiTag.GetBalanceHistory, TopUpApiTag.GetTopUpStatus];

const userIn = (state: RootState) => ProfileEndpoints.endpoints.getProfile.select()(state).data?.id;

const write =
  (purchase: Purchase | null): AppThunk =>
  (dispatch, getState) => {
    dispatch(setPurchase(purchase));
    const open = isEnded(purchase) ? null : purchase;
    if (open) paymentNotes.keep(PURCHASE_NOTE, open);
    else paymentNotes.forget(PURCHASE_NOTE);
    const user = userIn(getState());
    if (user && open) leftPurchases.keep(user, open);
    else if (user) leftPurchases.forget(user);
  };

/** The only way to write the purchase: in the store, and on the phone for as long as its end is open. */
export const purchaseRecord = {
  begin:
    (first: Omit<Purchase, 'id' | 'at'>): AppThunk<Purchase> =>
    (dispatch) => {
      const purchase = { ...first, id: nanoid(), at: Date.now() };
      dispatch(write(purchase));
      return purchase;
    },

  /** The latest, be it one that was open when its user signed out, or is open in another tab of the browser. */
  latest: (): AppThunk<Purchase | null> => (dispatch, getState) => {
    const purchase = selectPurchase(getState());
    const user = userIn(getState());
    const left = user && (!purchase || isEnded(purchase)) ? afterRestart(leftPurchases.read(user)) : null;
    if (!left || left.id === purchase?.id) return purchase;
    dispatch(write(left));
    return left;
  },

  /** False once it has ended or its user has left: a late word changes nothing. */
  move:
    ({ id }: Purchase, change: PurchaseChange): AppThunk<boolean> =>
    (dispatch, getState) => {
      const current = selectPurchase(getState());
      if (current?.id !== id || isEnded(current)) return false;
      dispatch(write(change && { ...current, at: Date.now(), ...change }));
      // The request that buys has the wallet read again by itself, unless its payment was to be confirmed.
      if (change?.stage === 'bought' && (current.stage !== 'sending' || current.transactionId))
        dispatch(api.util.invalidateTags(WALLET_TAGS));
      return true;
    },

  /** Of every payment that any screen reads. Another one's end is nothing to the purchase. */
  hear:
    (transactionId: PaymentTransaction['id'], transaction: PaymentTransaction): AppThunk =>
    (dispatch, getState) => {
      const purchase = selectPurchase(getState());
      const change = purchase?.transactionId === transactionId ? afterReading(purchase, transaction) : undefined;
      if (purchase && change !== undefined) dispatch(purchaseRecord.move(purchase, change));
    },

  /** Its user has heard how it stands. */
  markTold: (): AppThunk => (dispatch, getState) => {
    const purchase = selectPurchase(getState());
    if (purchase) dispatch(write({ ...purchase, isNews: false }));
  },

  /**
   * Its user is back from the page on which they could pay it. They know of a transfer that they have made there; else it
   * may have been made all the same, and its credit is looked for from now on.
   */
  leaveBank:
    (isPaid: boolean): AppThunk =>
    (dispatch, getState) => {
      const purchase = selectPurchase(getState());
      if (isOnlyInWallet(purchase)) dispatch(purchaseRecord.move(purchase, isPaid ? null : { stage: 'unknown' }));
    },

  /** A credit has come that could pass for that of a purchase without an answer. */
  loseTrace: (): AppThunk => (dispatch, getState) => {
    if (isOnlyInWallet(selectPurchase(getState()))) dispatch(write(null));
  },
};

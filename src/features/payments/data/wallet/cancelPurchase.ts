import { api } from '@/app/cache/api';
import { toRequestError } from '@/app/cache/RequestError';
import type { AppThunk } from '@/app/state/AppDispatch';
import { type PaymentTransaction, PaymentTransactionStatusEnum } from '@/backend_client';

import { selectPurchase } from '../paymentSlice';
import { statusOf } from '../processor/transactionRules';
import type { PurchaseEnd } from './purchase';
import { purchaseRecord, WALLET_TAGS } from './purchaseRecord';
import { TopUpEndpoints } from './TopUpEndpoints';

const { getTopUpScaTransaction, cancelScaTransaction } = TopUpEndpoints.endpoints;
const { Pending, Finalized } = PaymentTransactionStatusEnum;

/** Reads a payment anew, which also updates the purchase's record. */
export const readPayment = (id: PaymentTransaction['id']) =>
  getTopUpScaTransaction.initiate(id, { forceRefetch: true, subscribe: false });

/** Cancels a payment, unless the bank has already said yes. Only what the backend says after that counts. */
export const cancelPayment =
  (id: PaymentTransaction['id']): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    await dispatch(cancelScaTransaction.initiate(id, { track: false }));
    // Waits for a read under way, which may still tell the former status.
    await dispatch(TopUpEndpoints.util.getRunningQueryThunk('getTopUpScaTransaction', id));
    const { data, error } = await dispatch(readPayment(id));
    if (error) return toRequestError(error).response?.status === 404 ? 'over' : 'open';
    const status = statusOf(data);
    if (status === Pending) return 'open';
    return status === Finalized ? 'bought' : 'over';
  };

/** Cancels a purchase that the user has yet to confirm. */
export const cancelPurchase = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const purchase = selectPurchase(getState());
  const { transactionId } = purchase ?? {};
  if (!purchase || !transactionId || !dispatch(purchaseRecord.move(purchase, { stage: 'cancelling' }))) return;
  const end = await dispatch(cancelPayment(transactionId));
  dispatch(purchaseRecord.move(purchase, end === 'over' ? null : { stage: 'unknown' }));
};

/** The user closes the bank's question. If they had answered it, the purchase stays open, but nobody waits. */
export const turnAway = (): AppThunk => (dispatch, getState) => {
  const purchase = selectPurchase(getState());
  if (purchase?.stage === 'offered') void dispatch(cancelPurchase());
  if (purchase?.stage !== 'waiting' && purchase?.stage !== 'atBank') return;
  dispatch(purchaseRecord.move(purchase, { stage: 'unknown' }));
  // The purchase may have been paid since the last read.
  dispatch(api.util.invalidateTags(WALLET_TAGS));
};

/** For a user who goes to another screen: that counts as closing the question, unless it is the bank's page. */
export const leaveQuestion = (): AppThunk => (dispatch, getState) => {
  if (selectPurchase(getState())?.stage !== 'atBank') dispatch(turnAway());
};

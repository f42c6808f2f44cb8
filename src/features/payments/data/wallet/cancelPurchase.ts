import { api } from '@/app/cache/api';
import { mayHaveActed } from '@/app/cache/lost_answers/mayHaveActed';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { PaymentTransaction } from '@/backend_client';

import { selectPurchase } from '../paymentSlice';
import { purchaseRecord, WALLET_TAGS } from './purchaseRecord';
import { TopUpEndpoints } from './TopUpEndpoints';

const { getTopUpScaTransaction, cancelScaTransaction } = TopUpEndpoints.endpoints;

/** The purchase hears of what is read. */
export const readPayment = (id: PaymentTransaction['id']) =>
  getTopUpScaTransaction.initiate(id, { forceRefetch: true, subscribe: false });

/** Cancels a payment, unless the bank's yes came first. Tells whether the backend knows of no open one any more. */
export const cancelPayment =
  (id: PaymentTransaction['id']): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { error } = await dispatch(cancelScaTransaction.initiate(id, { track: false }));
    const reading = await dispatch(readPayment(id));
    return reading.error ? !mayHaveActed(reading.error) : !error;
  };

/** Ends a purchase that waits for its user's word. */
export const cancelPurchase = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const purchase = selectPurchase(getState());
  const { transactionId } = purchase ?? {};
  if (!purchase || !transactionId || !dispatch(purchaseRecord.move(purchase, { stage: 'cancelling' }))) return;
  const isCancelled = await dispatch(cancelPayment(transactionId));
  dispatch(purchaseRecord.move(purchase, isCancelled ? null : { stage: 'unknown' }));
};

/** The user closes the question, or goes elsewhere. For what the backend has yet to tell, nobody waits then. */
export const turnAway = (): AppThunk => (dispatch, getState) => {
  const purchase = selectPurchase(getState());
  if (purchase?.stage === 'offered') void dispatch(cancelPurchase());
  if (purchase?.stage !== 'waiting') return;
  dispatch(purchaseRecord.move(purchase, { stage: 'unknown' }));
  // It may have been paid since the last poll.
  dispatch(api.util.invalidateTags(WALLET_TAGS));
};

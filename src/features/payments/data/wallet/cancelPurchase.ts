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

/** The purchase hears of what is read. */
export const readPayment = (id: PaymentTransaction['id']) =>
  getTopUpScaTransaction.initiate(id, { forceRefetch: true, subscribe: false });

/** Cancels a payment, unless the bank's yes came first. Only what the backend holds afterwards counts. */
export const cancelPayment =
  (id: PaymentTransaction['id']): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    await dispatch(cancelScaTransaction.initiate(id, { track: false }));
    // A read that is still on its way may tell how it stood before.
    await dispatch(TopUpEndpoints.util.getRunningQueryThunk('getTopUpScaTransaction', id));
    const { data, error } = await dispatch(readPayment(id));
    if (error) return toRequestError(error).response?.status === 404 ? 'over' : 'open';
    const status = statusOf(data);
    if (status === Pending) return 'open';
    return status === Finalized ? 'bought' : 'over';
  };

/** Ends a purchase that waits for its user's word. */
export const cancelPurchase = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const purchase = selectPurchase(getState());
  const { transactionId } = purchase ?? {};
  if (!purchase || !transactionId || !dispatch(purchaseRecord.move(purchase, { stage: 'cancelling' }))) return;
  const end = await dispatch(cancelPayment(transactionId));
  dispatch(purchaseRecord.move(purchase, end === 'over' ? null : { stage: 'unknown' }));
};

/** The user closes the question. For what the backend has yet to tell, nobody waits then. */
export const turnAway = (): AppThunk => (dispatch, getState) => {
  const purchase = selectPurchase(getState());
  if (purchase?.stage === 'offered') void dispatch(cancelPurchase());
  if (purchase?.stage !== 'waiting' && purchase?.stage !== 'atBank') return;
  dispatch(purchaseRecord.move(purchase, { stage: 'unknown' }));
  // It may have been paid since the last poll.
  dispatch(api.util.invalidateTags(WALLET_TAGS));
};

/** The user goes elsewhere. To the bank's page, that is no refusal. */
export const leaveQuestion = (): AppThunk => (dispatch, getState) => {
  if (selectPurchase(getState())?.stage !== 'atBank') dispatch(turnAway());
};

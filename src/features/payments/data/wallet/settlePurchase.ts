import { getMobileSDK } from '@/app/backend/mobileSdk';
import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import { untilFound } from '@/app/cache/lost_answers/untilFound';
import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { selectPurchase } from '../paymentSlice';
import { cancelPayment } from './cancelPurchase';
import { isCredited } from './isCredited';
import type { Purchase, PurchaseChange } from './purchase';
import { purchaseRecord } from './purchaseRecord';
import { packageOf } from './TopUpEndpoints';

/** For so long an unanswered purchase counts as the one that is tried again, not as another one. */
const RECENT_MS = 120_000;

/**
 * Finds out what became of an earlier purchase. True: nothing, and it can't come through any more, so another one may
 * begin. Else its user is to hear of it first.
 */
export const settlePurchase =
  (purchase: Purchase): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const stay = userStay.signal();
    const { transactionId, secret, known = [], topUpId, isCutOff, at } = purchase;
    const move = (change: PurchaseChange) => dispatch(purchaseRecord.move(purchase, change));
    move({ stage: 'looking', at });
    if (transactionId) {
      const isCancelled = await dispatch(cancelPayment(transactionId));
      // Where the backend can't tell, nothing is bought.
      move(isCancelled ? null : { stage: 'unknown', isNews: true });
    } else {
      const sdk = getMobileSDK().until(stay);
      const isPaid = () =>
        secret ? paymentSheet.isPaid(secret) : isCredited(sdk, packageOf(getState(), topUpId), known);
      const look = () => untilAnswered(async () => (await isPaid()) || undefined);
      const isBought = Date.now() - at < RECENT_MS && (await untilFound(look, isCutOff ? askingPace.lateMs : 0));
      move(isBought ? { stage: 'bought', isNews: true } : null);
    }
    return !stay.aborted && selectPurchase(getState()) === null;
  };

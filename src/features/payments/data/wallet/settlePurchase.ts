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
import { isOnlyInWallet, type Purchase, type PurchaseEnd } from './purchase';
import { purchaseRecord } from './purchaseRecord';
import { packageOf } from './TopUpEndpoints';

/** After that, a payment that can't be cancelled and doesn't end hinders no other one. */
const GIVEN_UP_MS = 15 * 60_000;

/** Whether the wallet has been credited with a purchase whose payment nobody can name. */
const lookInWallet =
  ({ known = [], topUpId }: Purchase): AppThunk<Promise<boolean>> =>
  (_, getState) =>
    isCredited(getMobileSDK().until(userStay.signal()), packageOf(getState(), topUpId), known);

/** For the screens that show the wallet: its user sees the credit there, and is told what it is. */
export const tellCredited = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const purchase = selectPurchase(getState());
  const isFound = isOnlyInWallet(purchase) && (await dispatch(lookInWallet(purchase)).catch(() => false));
  if (purchase && isFound) dispatch(purchaseRecord.move(purchase, { stage: 'bought', isNews: true }));
};

/** By what backend or processor know a payment, and since when it is open. */
export type OpenPayment = Pick<Purchase, 'transactionId' | 'secret' | 'at'>;

/** What became of a payment that is to give way to another one. */
export const endPayment =
  ({ transactionId, secret, at }: OpenPayment): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    if (transactionId) {
      const end = await dispatch(cancelPayment(transactionId));
      return end === 'open' && Date.now() - at > GIVEN_UP_MS ? 'over' : end;
    }
    // At any age: a debit takes days to show in the wallet, but its processor knows of it.
    return secret && (await untilAnswered(() => paymentSheet.isPaid(secret))) ? 'bought' : 'over';
  };

const findOut =
  (purchase: Purchase): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    const { transactionId, secret, known, isCutOff, isAtTheirBank, at } = purchase;
    if (transactionId || secret || !known) return dispatch(endPayment(purchase));
    const look = async () => (await dispatch(lookInWallet(purchase))) || undefined;
    // The backend, or the bank, may be at it still.
    const patienceMs = isCutOff || isAtTheirBank ? askingPace.lateMs - (Date.now() - at) : 0;
    return (await untilFound(() => untilAnswered(look), patienceMs)) ? 'bought' : 'over';
  };

/** Finds out what became of an earlier purchase. Unless that is over, its user is to hear of it before another begins. */
export const settlePurchase =
  (purchase: Purchase): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    const stay = userStay.signal();
    const { at } = purchase;
    dispatch(purchaseRecord.move(purchase, { stage: 'looking', at }));
    const end = await dispatch(findOut(purchase)).catch(() => 'open' as const);
    const changes = {
      bought: { stage: 'bought', isNews: true },
      over: null,
      open: { stage: 'unknown', isNews: true, at },
    } as const;
    dispatch(purchaseRecord.move(purchase, changes[end]));
    return stay.aborted ? 'open' : end;
  };

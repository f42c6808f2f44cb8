import { getMobileSDK } from '@/app/backend/mobileSdk';
import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import { untilFound } from '@/app/cache/lost_answers/untilFound';
import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { selectPurchase } from '../paymentSlice';
import { readProcessor } from '../processor/processorFor';
import { isPaymentProcessorWithSdk } from '../processor/processorRules';
import { cancelPayment } from './cancelPurchase';
import { isCredited } from './isCredited';
import { isEnded, isOnlyInWallet, isRunning, type Purchase, type PurchaseEnd } from './purchase';
import { purchaseRecord } from './purchaseRecord';
import { packageOf } from './TopUpEndpoints';

/** After this time, a payment with an unknown outcome no longer holds up others. */
export const GIVEN_UP_MS = 15 * 60_000;

/** Whether the wallet was credited with a purchase for whose payment there is no id. */
const lookInWallet =
  ({ known = [], topUpId }: OpenPayment): AppThunk<Promise<boolean>> =>
  (_, getState) =>
    isCredited(getMobileSDK().until(userStay.signal()), packageOf(getState(), topUpId), known);

/** For screens that show the wallet: tells the user if a new credit comes from their open purchase. */
export const tellCredited = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const purchase = selectPurchase(getState());
  const isFound = isOnlyInWallet(purchase) && (await dispatch(lookInWallet(purchase)).catch(() => false));
  if (purchase && isFound) dispatch(purchaseRecord.move(purchase, { stage: 'bought', isNews: true }));
};

/** An open payment: since when, and how the backend, the processor or the wallet can find it. */
export type OpenPayment = Omit<Purchase, 'id' | 'stage'>;

/** Reads whether the debt itself is paid; only needed if there is no id for the payment. */
export type IsPaidFor = () => Promise<boolean>;

const findOut =
  (payment: OpenPayment, isPaidFor: IsPaidFor | undefined): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    const { transactionId, secret, isUntraceable, known, isCutOff, isAtTheirBank, at } = payment;
    if (transactionId) return dispatch(cancelPayment(transactionId));
    if (secret) {
      // If the processor has no sheet any more, or none in this country, it would never answer.
      const canBeAsked = isPaymentProcessorWithSdk((await dispatch(readProcessor()))?.type);
      return canBeAsked && (await untilAnswered(() => paymentSheet.isPaid(secret))) ? 'bought' : 'over';
    }
    const hasCome = isPaidFor ?? (known && (() => dispatch(lookInWallet(payment))));
    const unheard = isUntraceable ? 'open' : 'over';
    if (!hasCome) return unheard;
    const look = async () => (await hasCome()) || undefined;
    // Looks for a while, if the backend or the bank may still be working on the payment.
    const end = Math.max(at, userStay.began()) + askingPace.lateMs;
    const patienceMs = isCutOff || isAtTheirBank ? end - Date.now() : 0;
    return (await untilFound(() => untilAnswered(look), patienceMs)) ? 'bought' : unheard;
  };

/** Ends a payment that has to make way for another, and returns its outcome. */
export const endPayment =
  (payment: OpenPayment, isPaidFor?: IsPaidFor): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    const end = await dispatch(findOut(payment, isPaidFor)).catch(() => 'open' as const);
    // A debit takes days, and then goes through without anybody's yes.
    const isOnItsWay = payment.transactionId !== undefined && payment.isDebit;
    return end === 'open' && !isOnItsWay && Date.now() - payment.at > GIVEN_UP_MS ? 'over' : end;
  };

/** Finds out the outcome of an earlier purchase. Unless that is "over", the user is told before another begins. */
export const settlePurchase =
  (purchase: Purchase): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    const stay = userStay.signal();
    const { at } = purchase;
    dispatch(purchaseRecord.move(purchase, { stage: 'looking', at }));
    const end = await dispatch(endPayment(purchase));
    const changes = {
      bought: { stage: 'bought', isNews: true },
      over: null,
      open: { stage: 'unknown', isNews: true, at },
    } as const;
    dispatch(purchaseRecord.move(purchase, changes[end]));
    return stay.aborted ? 'open' : end;
  };

/** Settles the latest purchase, if its outcome isn't known yet. */
export const settleLatest = (): AppThunk<Promise<PurchaseEnd>> => async (dispatch) => {
  const latest = dispatch(purchaseRecord.latest());
  if (!latest || isEnded(latest)) return 'over';
  return isRunning(latest) ? 'open' : dispatch(settlePurchase(latest));
};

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
import { isOnlyInWallet, type Purchase, type PurchaseEnd } from './purchase';
import { purchaseRecord } from './purchaseRecord';
import { packageOf } from './TopUpEndpoints';

/** After that, a payment whose end nobody can tell hinders no other one. */
const GIVEN_UP_MS = 15 * 60_000;

/** Whether the wallet has been credited with a purchase whose payment nobody can name. */
const lookInWallet =
  ({ known = [], topUpId }: OpenPayment): AppThunk<Promise<boolean>> =>
  (_, getState) =>
    isCredited(getMobileSDK().until(userStay.signal()), packageOf(getState(), topUpId), known);

/** For the screens that show the wallet: its user sees the credit there, and is told what it is. */
export const tellCredited = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const purchase = selectPurchase(getState());
  const isFound = isOnlyInWallet(purchase) && (await dispatch(lookInWallet(purchase)).catch(() => false));
  if (purchase && isFound) dispatch(purchaseRecord.move(purchase, { stage: 'bought', isNews: true }));
};

/** Since when a payment is open, and by what the backend, its processor or the wallet know it. */
export type OpenPayment = Omit<Purchase, 'id' | 'stage'>;

/** Reads whether that is paid for which a payment was begun. Only where nobody can name the payment itself, it is asked. */
export type IsPaidFor = () => Promise<boolean>;

const findOut =
  (payment: OpenPayment, isPaidFor: IsPaidFor | undefined): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    const { transactionId, secret, known, isCutOff, isAtTheirBank, at } = payment;
    if (transactionId) return dispatch(cancelPayment(transactionId));
    if (secret) {
      // Where the processor has no sheet any more, or none in this country, the question would never end.
      const canBeAsked = isPaymentProcessorWithSdk((await dispatch(readProcessor()))?.type);
      return canBeAsked && (await untilAnswered(() => paymentSheet.isPaid(secret))) ? 'bought' : 'over';
    }
    const hasCome = isPaidFor ?? (known && (() => dispatch(lookInWallet(payment))));
    if (!hasCome) return 'over';
    const look = async () => (await hasCome()) || undefined;
    // The backend, or the bank, may be at it still.
    const patienceMs = isCutOff || isAtTheirBank ? askingPace.lateMs - (Date.now() - at) : 0;
    return (await untilFound(() => untilAnswered(look), patienceMs)) ? 'bought' : 'over';
  };

/** What became of a payment that is to give way to another one. */
export const endPayment =
  (payment: OpenPayment, isPaidFor?: IsPaidFor): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    const end = await dispatch(findOut(payment, isPaidFor)).catch(() => 'open' as const);
    return end === 'open' && Date.now() - payment.at > GIVEN_UP_MS ? 'over' : end;
  };

/** Finds out what became of an earlier purchase. Unless that is over, its user is to hear of it before another begins. */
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

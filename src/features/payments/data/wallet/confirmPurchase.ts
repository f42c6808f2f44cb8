import { pauseBetweenReads, untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import type { AppThunk } from '@/app/state/AppDispatch';
import { type PaymentTransaction, PaymentTransactionStatusEnum } from '@/backend_client';
import type { BankAccount, SheetAnswer } from '@/platform/payment_sheet/types';

import { selectPurchase } from '../paymentSlice';
import { PaymentProcessorService } from '../processor/PaymentProcessorService';
import { type AskBank, statusOf } from '../processor/transactionRules';
import { cancelPurchase, readPayment } from './cancelPurchase';
import { afterDemand, isEnded, isRunning, type PurchaseChange } from './purchase';
import { purchaseRecord } from './purchaseRecord';
import { TopUpEndpoints } from './TopUpEndpoints';

const { begin, move } = purchaseRecord;
const { getTopUpScaTransaction } = TopUpEndpoints.endpoints;

/** A sheet was closed or has failed: the backend may have more to say, or never hear of it. */
const POLLS_AFTER_REFUSAL = 3;

/** Offers a payment that a message from the bank, or the automatic top-up, has led to. Tells whether it waits for its user. */
export const offerPayment =
  (id: PaymentTransaction['id'], isHere: () => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // A phone that the bank's question has woken may have no network yet, and its user would buy the package anew.
    const read = untilAnswered(async () => isHere() && (await dispatch(readPayment(id)).unwrap()));
    const payment = await read.catch(() => undefined);
    const current = selectPurchase(getState());
    if (!payment || statusOf(payment) !== PaymentTransactionStatusEnum.Pending || isRunning(current)) return false;
    // A purchase whose answer was lost doesn't know its payment: this may be it.
    const purchase = current && !isEnded(current) ? current : dispatch(begin({ stage: 'looking' }));
    return dispatch(move(purchase, afterDemand(payment)));
  };

/** Has the user's bank ask. What the backend then tells of the payment moves the purchase on, whoever reads it. */
export const payNow =
  (askBank: AskBank): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const purchase = selectPurchase(getState());
    const { data: payment } = getTopUpScaTransaction.select(purchase?.transactionId ?? 0)(getState());
    if (purchase?.stage !== 'offered' || !payment) return;
    dispatch(move(purchase, { stage: 'atBank' }));
    const answer = await askBank(payment).catch(() => 'refused' as const);
    if (answer !== 'open') dispatch(move(purchase, { stage: 'waiting' }));
    // The bank may have decided just before its page was closed.
    await dispatch(readPayment(payment.id));
    if (answer === 'confirmed') return;
    for (let poll = 0; answer === 'refused' && poll < POLLS_AFTER_REFUSAL; poll += 1) await pauseBetweenReads();
    const current = selectPurchase(getState());
    if (current?.id === purchase.id && current.stage === 'unknown') await dispatch(cancelPurchase());
    else dispatch(move(purchase, { stage: 'offered' }));
  };

/** Debits an account once, for a purchase or for anything else that this secret names. */
export const payByDebit =
  (secret: string, account: BankAccount): AppThunk<Promise<SheetAnswer>> =>
  async (dispatch, getState) => {
    const purchase = selectPurchase(getState());
    const tell = (change: PurchaseChange) => purchase?.secret === secret && dispatch(move(purchase, change));
    tell({ stage: 'atBank' });
    const debit = PaymentProcessorService.completeNonTokenSepaPayment({ stripeClientSecret: secret }, account);
    const hasBegun = await debit.then(
      ({ error }) => !error,
      () => false,
    );
    tell(hasBegun ? null : { stage: 'offered' });
    return debit;
  };

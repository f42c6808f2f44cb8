import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import type { AppThunk } from '@/app/state/AppDispatch';
import { type PaymentTransaction, PaymentTransactionStatusEnum } from '@/backend_client';
import type { BankAccount, SheetAnswer } from '@/platform/payment_sheet/types';

import { selectPurchase } from '../paymentSlice';
import { PaymentProcessorService } from '../processor/PaymentProcessorService';
import { type AskBank, statusOf } from '../processor/transactionRules';
import { readPayment } from './cancelPurchase';
import { afterDemand, isEnded, isRunning, type Purchase, type PurchaseChange, type PurchaseStage } from './purchase';
import { purchaseRecord } from './purchaseRecord';
import { settlePurchase } from './settlePurchase';
import { TopUpEndpoints } from './TopUpEndpoints';

const { begin, latest, move } = purchaseRecord;
const { getTopUpScaTransaction } = TopUpEndpoints.endpoints;

/** A purchase whose answer was lost doesn't know its payment: any may be it. */
const mayBeOf = ({ transactionId, secret }: Purchase, id: PaymentTransaction['id']): boolean =>
  transactionId === undefined ? !secret : transactionId === id;

/** Offers a payment that a message from the bank, or the automatic top-up, has led to. Tells whether it waits for its user. */
export const offerPayment =
  (
    id: PaymentTransaction['id'],
    isHere: () => boolean,
    bought: Pick<Purchase, 'topUpId' | 'isAutomatic'> = {},
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // A phone that the bank's question has woken may have no network yet, and its user would buy the package anew.
    const read = untilAnswered(async () => isHere() && (await dispatch(readPayment(id)).unwrap()));
    const payment = await read.catch(() => undefined);
    const current = dispatch(latest());
    if (!payment || statusOf(payment) !== PaymentTransactionStatusEnum.Pending || isRunning(current)) return false;
    const earlier = isEnded(current) ? null : current;
    if (earlier && mayBeOf(earlier, id)) return dispatch(move(earlier, { ...bought, ...afterDemand(payment) }));
    // Else its user could still confirm the earlier one, and buy anew once this one is done.
    if (earlier && (await dispatch(settlePurchase(earlier))) !== 'over') return false;
    return dispatch(move(dispatch(begin({ stage: 'looking', ...bought })), afterDemand(payment)));
  };

/** Has the user's bank ask. What the backend then tells of the payment moves the purchase on, whoever reads it. */
export const payNow =
  (askBank: AskBank): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const purchase = selectPurchase(getState());
    const { data: payment } = getTopUpScaTransaction.select(purchase?.transactionId ?? 0)(getState());
    if (purchase?.stage !== 'offered' || !payment) return;
    dispatch(move(purchase, { stage: 'atBank' }));
    const isConfirmed = await askBank(payment).catch(() => false);
    // Unless they have closed the question meanwhile.
    const goOn = (stage: PurchaseStage) =>
      selectPurchase(getState())?.stage === 'atBank' && dispatch(move(purchase, { stage }));
    if (isConfirmed) goOn('waiting');
    // The bank may have decided just before its page was closed.
    await dispatch(readPayment(payment.id));
    goOn('offered');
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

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

/** Whether the payment may belong to this purchase. If the purchase's answer was lost, any payment may. */
const mayBeOf = ({ transactionId, secret, isUntraceable }: Purchase, id: PaymentTransaction['id']): boolean =>
  transactionId === undefined ? !secret && !isUntraceable : transactionId === id;

/** Offers a payment, to which a bank's message or the automatic top-up has led. False: nothing to confirm. */
export const offerPayment =
  (
    id: PaymentTransaction['id'],
    isHere: () => boolean,
    bought: Pick<Purchase, 'topUpId' | 'isAutomatic'> = {},
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // A phone that was just woken may have no network yet; told of a failure, its user would buy again.
    const read = untilAnswered(async () => isHere() && (await dispatch(readPayment(id)).unwrap()));
    const payment = await read.catch(() => undefined);
    const current = dispatch(latest());
    if (!payment || statusOf(payment) !== PaymentTransactionStatusEnum.Pending || isRunning(current)) return false;
    const earlier = isEnded(current) ? null : current;
    if (earlier && mayBeOf(earlier, id)) return dispatch(move(earlier, { ...bought, ...afterDemand(payment) }));
    // Else the user could confirm the earlier payment as well, and pay twice.
    if (earlier && (await dispatch(settlePurchase(earlier))) !== 'over') return false;
    return dispatch(move(dispatch(begin({ stage: 'looking', ...bought })), afterDemand(payment)));
  };

/** Has the user's bank ask about the purchase. Every read of the payment then updates the purchase's record. */
export const payNow =
  (askBank: AskBank): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const purchase = selectPurchase(getState());
    const { data: payment } = getTopUpScaTransaction.select(purchase?.transactionId ?? 0)(getState());
    if (purchase?.stage !== 'offered' || !payment) return;
    dispatch(move(purchase, { stage: 'atBank' }));
    const isConfirmed = await askBank(payment).catch(() => false);
    // Only if the user hasn't closed the question meanwhile.
    const goOn = (stage: PurchaseStage) =>
      selectPurchase(getState())?.stage === 'atBank' && dispatch(move(purchase, { stage }));
    if (isConfirmed) goOn('waiting');
    // Read once more: the bank may have decided just before its page was closed.
    await dispatch(readPayment(payment.id));
    goOn('offered');
  };

/** Debits an account once, for the purchase or any other payment with this secret. */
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

import type { AppThunk } from '@/app/state/AppDispatch';
import type { PaymentTransaction } from '@/backend_client';

import { paymentNotes } from '../paymentNotes';
import type { AskBank } from '../processor/transactionRules';
import { cancelPayment } from './cancelPurchase';
import type { PurchaseEnd } from './purchase';

// For payments that the app offers only once: the next press has the backend begin another one for the same.

/** By then the bank has forgotten its question. */
const ASKED_MS = 15 * 60_000;

const noteOf = (subject: string) => `asked/${subject}`;

/** Cancels a payment that may still wait at the bank, unless a yes came first: else the same could be paid twice. */
export const settleAsked =
  (subject: string, paymentId?: PaymentTransaction['id']): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    const id = paymentId ?? paymentNotes.read(noteOf(subject), ASKED_MS);
    if (typeof id !== 'number') return 'over';
    const end = await dispatch(cancelPayment(id));
    if (end !== 'open') paymentNotes.forget(noteOf(subject));
    return end;
  };

/** Has the bank ask about a payment for what `subject` names. Noted until its end is known, also when the app is closed. */
export const askOnce =
  (subject: string, payment: PaymentTransaction, askBank: AskBank): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    paymentNotes.keep(noteOf(subject), payment.id);
    const isConfirmed = await askBank(payment).catch(() => false);
    return isConfirmed ? 'bought' : dispatch(settleAsked(subject));
  };

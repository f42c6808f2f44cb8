import { isRecord } from '@/app/cache/isRecord';
import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import type { PaymentTransaction } from '@/backend_client';

import type { AskBank } from '../processor/transactionRules';
import { keptPayments } from './keptPayments';
import type { Purchase, PurchaseEnd } from './purchase';
import { endPayment, type IsPaidFor, type OpenPayment } from './settlePurchase';

const isOpenPayment = (kept: unknown): kept is OpenPayment => isRecord(kept) && typeof kept.at === 'number';

/**
 * Debts, of which the backend always knows whether they are paid. Of what can be bought more than once it doesn't: that
 * needs a record from before the request, like `Purchase`. A debt that can come back needs a name for each time, or has
 * to be forgotten once it is paid, like `plan`.
 */
export type Debt = 'plan' | `pay session ${string}`;

/**
 * The user's latest payment of each debt, kept on the phone until its outcome is known. Each press makes the backend
 * begin another payment, so the last one has to be settled first.
 */
export const openPayments = {
  keep: (debt: Debt, payment: Pick<Purchase, 'transactionId' | 'secret' | 'isAtTheirBank'>): AppThunk =>
    keptPayments.keep(debt, { ...payment, at: Date.now() } satisfies OpenPayment),

  /** Call this once the outcome is known. */
  forget: keptPayments.forget,

  /** Ends the last payment and returns its outcome. Only after "open" it may still go through. */
  settle:
    (debt: Debt, isPaid?: IsPaidFor): AppThunk<Promise<PurchaseEnd>> =>
    async (dispatch) => {
      const stay = userStay.signal();
      const payment = dispatch(keptPayments.read(debt));
      const end = isOpenPayment(payment) ? await dispatch(endPayment(payment, isPaid)) : 'over';
      if (stay.aborted) return 'open';
      if (end !== 'open') dispatch(openPayments.forget(debt));
      return end;
    },

  /** Has the bank ask about the payment, which is cancelled if the user leaves without a yes. */
  ask:
    (debt: Debt, payment: PaymentTransaction, askBank: AskBank): AppThunk<Promise<PurchaseEnd>> =>
    async (dispatch) => {
      dispatch(openPayments.keep(debt, { transactionId: payment.id }));
      const isConfirmed = await askBank(payment).catch(() => false);
      return isConfirmed ? 'bought' : dispatch(openPayments.settle(debt));
    },
};

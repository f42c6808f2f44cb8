import { isRecord } from '@/app/cache/isRecord';
import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import type { PaymentTransaction } from '@/backend_client';

import { paymentNotes } from '../paymentNotes';
import type { AskBank } from '../processor/transactionRules';
import type { Purchase, PurchaseEnd } from './purchase';
import { endPayment, type IsPaidFor, type OpenPayment } from './settlePurchase';

const isOpenPayment = (kept: unknown): kept is OpenPayment => isRecord(kept) && typeof kept.at === 'number';

/**
 * What is owed: the backend tells whether it is paid, also after an answer was lost and the app closed. Of what can be
 * bought again it can't tell, so that needs a record from before it is sent, like `Purchase`.
 */
export type Debt = 'plan' | `pay session ${string}`;

/**
 * What a user has begun to pay of a debt. Each press has the backend begin another payment of the same, so the last is
 * settled before. It is kept on the phone while its end is open.
 */
export const openPayments = {
  keep: (debt: Debt, payment: Pick<Purchase, 'transactionId' | 'secret' | 'isAtTheirBank'>): void =>
    paymentNotes.keep(`open/${debt}`, { ...payment, at: Date.now() } satisfies OpenPayment),

  /** Its end is known. */
  forget: (debt: Debt): void => paymentNotes.forget(`open/${debt}`),

  /** What became of the last one, which can't be paid any more unless it stays "open"; that, too, once its user has left. */
  settle:
    (debt: Debt, isPaid?: IsPaidFor): AppThunk<Promise<PurchaseEnd>> =>
    async (dispatch) => {
      const stay = userStay.signal();
      const payment = paymentNotes.read(`open/${debt}`);
      const end = isOpenPayment(payment) ? await dispatch(endPayment(payment, isPaid)) : 'over';
      if (stay.aborted) return 'open';
      if (end !== 'open') openPayments.forget(debt);
      return end;
    },

  /** Has the bank ask. What its user leaves there is cancelled, unless a yes came first. */
  ask:
    (debt: Debt, payment: PaymentTransaction, askBank: AskBank): AppThunk<Promise<PurchaseEnd>> =>
    async (dispatch) => {
      openPayments.keep(debt, { transactionId: payment.id });
      const isConfirmed = await askBank(payment).catch(() => false);
      return isConfirmed ? 'bought' : dispatch(openPayments.settle(debt));
    },
};

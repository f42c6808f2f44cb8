import { isRecord } from '@/app/cache/isRecord';
import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import type { PaymentTransaction } from '@/backend_client';

import type { AskBank } from '../processor/transactionRules';
import { keptPayments } from './keptPayments';
import type { Purchase, PurchaseEnd } from './purchase';
import { endPayment, GIVEN_UP_MS, type IsPaidFor, type OpenPayment } from './settlePurchase';

const isOpenPayment = (kept: unknown): kept is OpenPayment => isRecord(kept) && typeof kept.at === 'number';

/**
 * The user's latest payment of each debt, kept on the phone until its outcome is known. Each press makes the backend
 * begin another payment, so the last one has to be settled first. This is only for debts, of which the backend tells
 * whether they are paid: what can be bought more than once needs a record like `Purchase`.
 */
export const openPayments = {
  keep: (
    debt: string,
    payment: Pick<Purchase, 'transactionId' | 'secret' | 'isAtTheirBank' | 'isCutOff' | 'isUntraceable' | 'isDebit'>,
  ): AppThunk => keptPayments.keep(debt, { ...payment, at: Date.now() } satisfies OpenPayment),

  /** Call this once the outcome is known. */
  forget: keptPayments.forget,

  /** Ends the last payment and returns its outcome. Only after "open" it may still go through. */
  settle:
    (debt: string, isPaid?: IsPaidFor): AppThunk<Promise<PurchaseEnd>> =>
    async (dispatch) => {
      const stay = userStay.signal();
      const payment = dispatch(keptPayments.read(debt));
      if (!isOpenPayment(payment)) return 'over';
      const end = await dispatch(endPayment(payment, isPaid));
      // A card's payment shows in the debt within a moment. Later than that, it has paid an earlier debt of this name.
      const isUnseen =
        end === 'bought' && payment.transactionId && isPaid && !(await untilAnswered(isPaid).catch(() => false));
      const isEarlier = isUnseen && Date.now() - payment.at > GIVEN_UP_MS;
      if (stay.aborted) return 'open';
      if (end !== 'open' && (!isUnseen || isEarlier)) dispatch(openPayments.forget(debt));
      return isEarlier ? 'over' : end;
    },

  /** Has the bank ask about the payment, which is cancelled if the user leaves without a yes. */
  ask:
    (debt: string, payment: PaymentTransaction, askBank: AskBank): AppThunk<Promise<PurchaseEnd>> =>
    async (dispatch) => {
      dispatch(openPayments.keep(debt, { transactionId: payment.id }));
      const isConfirmed = await askBank(payment).catch(() => false);
      return isConfirmed ? 'bought' : dispatch(openPayments.settle(debt));
    },
};

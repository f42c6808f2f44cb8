import { inTurn } from '@/app/cache/inTurn';
import { isStillSo } from '@/app/cache/isStillSo';
import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import { untilFound } from '@/app/cache/lost_answers/untilFound';
import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import type { PaymentTransaction } from '@/backend_client';

import { type AskBank, isPending, requiresSCA } from '../processor/transactionRules';
import { openPayments } from './openPayments';

type Payment = PaymentTransaction | null | undefined;

/** A debt as the backend tells it. */
export interface Bill {
  isPaid: boolean;
  /** What the user agrees to when they press "pay", such as the amount: as the screen shows it, one line for each fact. */
  lines: readonly string[];
  /** The latest payment, if the backend's record of the debt names it. */
  payment?: Payment;
}

/** What a button needs to pay a debt. */
export interface Debt {
  /** The same wherever this debt can be paid: only one payment runs under a name. A yearly fee may keep its name. */
  name: string;
  /** The bill that the screen shows. */
  seen: Bill;
  /** Reads the bill from the backend, not from the cache; rejects if that fails. */
  read: () => Promise<Bill>;
  /** Sends the payment, and returns it if the answer names it: the bank may have to ask. Rejects if it is refused. */
  pay: () => Promise<Payment>;
}

/**
 * What a press has come to. "open": the payment may still go through. "waiting": so does the bill say. "left": the user is
 * gone. `news`: nothing was sent, as the user hasn't seen these lines of the bill yet.
 */
export type DebtEnd = 'paid' | 'notPaid' | 'open' | 'waiting' | 'left' | { news: readonly string[] };

const yes = () => true;
const no = () => false;

const payOnce =
  ({ name, seen, read, pay }: Debt, askBank: AskBank): AppThunk<Promise<DebtEnd>> =>
  async (dispatch) => {
    const stay = userStay.signal();
    let bill = seen;
    const isPaid = async () => {
      bill = await read();
      return bill.isPaid;
    };
    /** What the bill says. If a payment has gone through, the bill may say so a little later. */
    const tell = async (hasGoneThrough: boolean): Promise<DebtEnd> => {
      const look = async () => (await untilAnswered(isPaid)) || undefined;
      const isUnread = await untilFound(look, hasGoneThrough ? askingPace.lateMs : 0).then(no, yes);
      if (stay.aborted) return 'left';
      if (isUnread) return 'open';
      if (!bill.isPaid && isPending(bill.payment)) return 'waiting';
      if (!bill.isPaid && hasGoneThrough) return 'open';
      dispatch(openPayments.forget(name));
      return bill.isPaid ? 'paid' : 'notPaid';
    };
    const verdict = await dispatch(
      isStillSo({ seen: seen.lines, now: () => bill.lines, read: () => isPaid().then(yes, no) }),
    );
    if (verdict === 'left') return verdict;
    if (bill.isPaid) return tell(false);
    if (verdict !== 'same') return verdict === 'unread' ? 'notPaid' : verdict;

    let payment = isPending(bill.payment) ? bill.payment : undefined;
    if (!payment) {
      const earlier = await dispatch(openPayments.settle(name, isPaid));
      if (earlier !== 'over') return earlier === 'bought' ? tell(true) : earlier;
      // Kept before the payment is sent, as the app may be closed before the answer comes.
      dispatch(openPayments.keep(name, { isCutOff: true }));
      const find = async () => ((await isPaid()) || isPending(bill.payment) ? { named: bill.payment } : undefined);
      const answer = pay().then((named) => ({ named }));
      try {
        payment = (await orFindOut(answer, find)).named;
      } catch {
        return tell(false);
      }
      if (stay.aborted) return 'left';
      // Accepted: from now on only the payment's own end lets another begin, however late the bill shows it.
      dispatch(openPayments.keep(name, payment ? { transactionId: payment.id } : { isUntraceable: true }));
    }
    if (!payment || !requiresSCA(payment)) return tell(true);

    const isConfirmed = await askBank(payment).catch(() => undefined);
    if (isConfirmed) return tell(true);
    // A payment that the bill names can be confirmed later; any other is cancelled.
    const isNamed = await untilAnswered(isPaid).then(() => isPending(bill.payment), no);
    if (isNamed) return isConfirmed === undefined ? 'notPaid' : 'waiting';
    const end = await dispatch(openPayments.settle(name, isPaid));
    return end === 'open' ? end : tell(end === 'bought');
  };

/** Pays a debt once, however often the user presses, whichever answer is lost, and also if the app is closed meanwhile. */
export const payDebt =
  (debt: Debt, askBank: AskBank): AppThunk<Promise<DebtEnd>> =>
  (dispatch) =>
    inTurn(`pay ${debt.name}`, () => dispatch(payOnce(debt, askBank)));

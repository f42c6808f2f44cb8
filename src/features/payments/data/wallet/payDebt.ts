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
import type { PurchaseEnd } from './purchase';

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
 * What a press has come to. "open": a payment may still go through. "waiting": the user left their bank's question, and can
 * answer it later. Nothing was sent after "unread" (the bill), nor if there are `news`: lines of the bill that the user
 * hasn't seen yet. "left": the user is gone.
 */
export type DebtEnd = 'paid' | 'notPaid' | 'open' | 'waiting' | 'unread' | 'left' | { news: readonly string[] };

const yes = () => true;
const no = () => false;

/** Under way without a question to the user, which takes days. */
const isDebit = (payment: Payment): boolean => isPending(payment) && !requiresSCA(payment);

const payOnce =
  ({ name, seen, read, pay }: Debt, askBank: AskBank): AppThunk<Promise<DebtEnd>> =>
  async (dispatch) => {
    const stay = userStay.signal();
    let bill = seen;
    const isPaid = async () => {
      bill = await read();
      return bill.isPaid;
    };
    /** The payment that is under way by the bill. */
    const named = () => (isPending(bill.payment) ? bill.payment : undefined);
    const settle = () => dispatch(openPayments.settle(name, isPaid));
    /** What the bill says after a payment with this end. If that went through, the bill may say so a little later. */
    const tell = async (end: PurchaseEnd): Promise<DebtEnd> => {
      if (end === 'open') return end;
      const isTold = async () => (await untilAnswered(isPaid)) || isDebit(bill.payment) || undefined;
      const isUnread = await untilFound(isTold, end === 'bought' ? askingPace.lateMs : 0).then(no, yes);
      if (stay.aborted) return 'left';
      if (isUnread || (!bill.isPaid && (end === 'bought' || named()))) return 'open';
      dispatch(openPayments.forget(name));
      return bill.isPaid ? 'paid' : 'notPaid';
    };

    let earlier: PurchaseEnd = 'over';
    const look = async () => {
      const isRead = await isPaid().then(yes, no);
      // The last payment has to end before another begins. If the bill names it, the user goes on with it.
      if (isRead && !bill.isPaid && !named()) earlier = await settle();
      return isRead;
    };
    const verdict = await dispatch(isStillSo({ seen: seen.lines, now: () => bill.lines, read: look }));
    if (verdict === 'left') return verdict;
    if (bill.isPaid || earlier !== 'over') return tell(earlier);
    if (verdict !== 'same') return verdict;

    const send = () => {
      // Kept before the payment is sent, as the app may be closed before the answer comes.
      dispatch(openPayments.keep(name, { isCutOff: true }));
      return orFindOut(pay(), async () => ((await isPaid()) ? null : named()));
    };
    const payment = named() ?? (await send().catch(() => 'refused' as const));
    if (payment === 'refused') return tell('over');
    if (stay.aborted) return 'left';
    // Accepted: from now on only the payment's own end lets another begin, however late the bill shows it.
    const trace = payment ? { transactionId: payment.id, isDebit: isDebit(payment) } : { isUntraceable: true };
    dispatch(openPayments.keep(name, trace));
    if (!payment || !requiresSCA(payment)) return tell('bought');

    const isConfirmed = await askBank(payment).catch(() => undefined);
    if (stay.aborted) return 'left';
    if (isConfirmed) return tell('bought');
    // A payment that the bill names can be confirmed later; any other is cancelled.
    const isNamed = await untilAnswered(isPaid).then(() => Boolean(named()), no);
    if (isNamed) return isConfirmed === undefined ? 'notPaid' : 'waiting';
    return tell(await settle());
  };

/** Pays a debt once, however often the user presses, whichever answer is lost, and also if the app is closed meanwhile. */
export const payDebt =
  (debt: Debt, askBank: AskBank): AppThunk<Promise<DebtEnd>> =>
  (dispatch) => {
    const stay = userStay.signal();
    return inTurn(`pay ${debt.name}`, async () => (stay.aborted ? 'left' : dispatch(payOnce(debt, askBank))));
  };

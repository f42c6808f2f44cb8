import type { ChargingSession, PaymentMethod } from '@/backend_client';
import type { Backend } from '../Backend';
import { HERE } from '../http/HERE';
import { bankDecision } from '../rules/bankDecision';
import type { Charge } from '../world/Charge';
import type { Session } from '../world/Session';
import type { User } from '../world/User';
import { book } from './book';
import { addToFees } from './subscription';
import { decide } from './transactions';
import { balanceOf, changeBalance } from './wallet';

const RECEIPT_SECONDS = 10;

const REFUSALS = { asks: 'Your bank asks you to confirm this payment.', declines: 'Your card was declined.' };

type PaymentDetails = ChargingSession['paymentDetails'];

export const receiptUrl = ({ record }: Session): string => `${HERE}/documents/receipts/receipt-${record.id}.pdf`;

/** A session has one open payment at most: an earlier one can't be confirmed any more. */
export const closeOpenPayment = (backend: Backend, session: Session): void => {
  const id = session.openPaymentId;
  delete session.openPaymentId;
  if (id) decide(backend, id, false);
};

export const markPaid = (backend: Backend, session: Session, paymentDetails: PaymentDetails = null): void => {
  const { record, userId } = session;
  Object.assign(record, {
    paymentStatus: 'paid',
    amountDue: 0,
    failureReason: null,
    scaPendingTransaction: null,
    canChangePaymentMethod: false,
    paymentDetails,
  });
  backend.clock.after(RECEIPT_SECONDS, () => {
    session.hasReceipt = true;
    const payload = { sessionId: record.id, receiptUrl: receiptUrl(session) };
    backend.broadcast.toUser(userId, 'AllSessionReceiptsAreIssued', payload);
  });
};

const markFailed = ({ record }: Session, failureReason: string): void => {
  Object.assign(record, { paymentStatus: 'failed', failureReason });
};

const bookDue = (backend: Backend, user: User, { record }: Session, method: string, outcome: Charge['outcome']) =>
  book(backend, user, { purpose: 'session', sessionId: record.id, amount: Number(record.amountDue), method, outcome });

/** Takes what is due from a saved method, without its owner: a bank that wants to ask them refuses. */
export const chargeMethod = (
  backend: Backend,
  user: User,
  session: Session,
  method: PaymentMethod | undefined,
): void => {
  if (!method) return markFailed(session, REFUSALS.declines);
  // Money that was held beforehand is simply taken.
  const decision = session.isAuthorised ? 'pays' : bankDecision(method);
  bookDue(backend, user, session, method.name, decision === 'pays' ? 'paid' : 'declined');
  if (decision !== 'pays') return markFailed(session, REFUSALS[decision]);
  markPaid(backend, session, { type: 'card', methodType: method.methodType, methodId: method.id });
};

const chargeBalance = (backend: Backend, user: User, session: Session): void => {
  const { id, amountDue } = session.record;
  if (balanceOf(user) < Number(amountDue)) return markFailed(session, 'Your balance is too low.');
  bookDue(backend, user, session, 'balance', 'paid');
  changeBalance(backend, user, -Number(amountDue), { note: `Charging session ${id}` });
  markPaid(backend, session, { type: 'voucher' });
};

/** Takes the money for an ended session. A transfer waits for its driver. */
export const settle = (backend: Backend, session: Session): void => {
  const { record, userId } = session;
  const user = backend.world.users.get(userId);
  if (record.totalAmount === 0 || !user || addToFees(backend, session)) return markPaid(backend, session);
  record.amountDue = Number(record.amountDue) || record.totalAmount;
  if (record.paymentMethodType === 'wallet') {
    bookDue(backend, user, session, 'wallet', 'paid');
    markPaid(backend, session, { type: 'card', walletType: 'googlepay' });
  } else if (record.paymentMethodId !== null) {
    chargeMethod(
      backend,
      user,
      session,
      user.paymentMethods.find(({ id }) => id === record.paymentMethodId),
    );
  } else if (record.paymentMethodType === 'bank_transfer') record.paymentDetails = { type: 'bank_transfer' };
  else chargeBalance(backend, user, session);
};

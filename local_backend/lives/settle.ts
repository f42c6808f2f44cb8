import type { ChargingSession, PaymentMethod } from '@/backend_client';
import type { Backend } from '../Backend';
import { HERE } from '../http/HERE';
import { bankDecision } from '../rules/bankDecision';
import { isOwn, methodsOf } from '../rules/payers';
import { toCents } from '../rules/toCents';
import type { Charge } from '../world/Charge';
import { findEvse } from '../world/find';
import { operatorOfUser } from '../world/operatorOf';
import type { Session } from '../world/Session';
import type { User } from '../world/User';
import { book } from './book';
import { addToFees } from './subscription';
import { decide, releaseHold } from './transactions';
import { balanceOf, changeBalance } from './wallet';

const RECEIPT_SECONDS = 10;

const REFUSALS = {
  asks: 'Your bank asks you to confirm this payment.',
  declines: 'Your card was declined.',
  gone: 'What you chose can no longer pay. Please choose another payment method.',
};

type PaymentDetails = ChargingSession['paymentDetails'];

export const receiptUrl = ({ record }: Session): string => `${HERE}/documents/receipts/receipt-${record.id}.pdf`;

/** A session has only one open payment: an earlier one can no longer be confirmed. */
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
  const isPartlyPaid = Number(record.amountDue) < record.totalAmount;
  Object.assign(record, { paymentStatus: isPartlyPaid ? 'partially_paid' : 'failed', failureReason });
};

const bookDue = (backend: Backend, user: User, { record }: Session, method: string, outcome: Charge['outcome']) =>
  book(backend, user, { purpose: 'session', sessionId: record.id, amount: Number(record.amountDue), method, outcome });

/** Takes what is due from a saved method, while its owner isn't there: a bank that wants to ask them refuses. */
export const chargeMethod = (backend: Backend, user: User, session: Session, method: PaymentMethod): void => {
  if (method.methodType === 'subscription' && addToFees(backend, session)) return markPaid(backend, session);
  // Money that was held beforehand is taken without a further decision.
  const decision = session.isAuthorised ? 'pays' : bankDecision(method);
  bookDue(backend, user, session, method.name, decision === 'pays' ? 'paid' : 'declined');
  if (decision !== 'pays') return markFailed(session, REFUSALS[decision]);
  markPaid(backend, session, { type: 'card', methodType: method.methodType, methodId: method.id });
};

/** Takes what the balance holds; true when nothing is due any more. */
const chargeBalance = (backend: Backend, user: User, session: Session): boolean => {
  const { record } = session;
  const { id, currencyId } = record;
  const amount = Math.min(Number(record.amountDue), balanceOf(user, currencyId));
  if (amount > 0) {
    book(backend, user, { purpose: 'session', sessionId: id, amount, method: 'balance', outcome: 'paid' });
    record.amountDue = toCents(Number(record.amountDue) - amount);
    changeBalance(backend, user, { amount: -amount, currencyId }, { note: `Charging session ${id}` });
  }
  if (record.amountDue === 0) markPaid(backend, session, { type: 'voucher' });
  // An automatic top-up may have filled the balance.
  else if (amount > 0) return chargeBalance(backend, user, session);
  return record.amountDue === 0;
};

/** Whether the balance pays first, and the driver's own method only what exceeds it, as the start screen promises. */
const paysFromBalanceFirst = (
  { world }: Backend,
  user: User,
  session: Session,
  method: PaymentMethod | undefined,
): boolean =>
  !session.record.isPersonal &&
  (!method || isOwn(method)) &&
  Boolean(operatorOfUser(world, user).global.features?.payments?.isBalanceEnabled) &&
  findEvse(world, session.evseId)?.evse.operatorId === user.profile.operatorId;

const takeMoney = (backend: Backend, user: User, session: Session, isMethodAlone: boolean): void => {
  const { record } = session;
  const { paymentMethodId, paymentMethodType: type } = record;
  const method = methodsOf(user).find(({ id }) => id === paymentMethodId);
  record.amountDue = Number(record.amountDue) || record.totalAmount;
  // A plan for charging at home alone is no method.
  if (type === 'subscription' && addToFees(backend, session)) return markPaid(backend, session);

  const hasMethod = Boolean(paymentMethodId ?? type);
  const isSaved = hasMethod && type !== 'wallet' && type !== 'bank_transfer';
  // The driver has left the plan meanwhile, or their company no longer pays: no other method is charged without asking.
  if (isSaved && !method) {
    Object.assign(record, { paymentMethodType: 'card', canChangePaymentMethod: true });
    return markFailed(session, REFUSALS.gone);
  }
  if (!hasMethod || (!isMethodAlone && paysFromBalanceFirst(backend, user, session, method))) {
    if (chargeBalance(backend, user, session)) return;
    if (!hasMethod) return markFailed(session, 'Your balance is too low.');
  }
  if (type === 'wallet') {
    if (!session.isAuthorised) return markFailed(session, REFUSALS.asks);
    bookDue(backend, user, session, 'wallet', 'paid');
    const { walletType } = backend.world.transactions.get(session.holdId ?? 0)?.record ?? {};
    markPaid(backend, session, { type: 'card', walletType });
  } else if (type === 'bank_transfer' && !method) {
    record.paymentDetails = { type: 'bank_transfer' };
    if (Number(record.amountDue) < record.totalAmount) record.paymentStatus = 'partially_paid';
  } else if (method) chargeMethod(backend, user, session, method);
};

/** Releases the money that the bank holds for a session. If the driver confirms later, nothing is held any more. */
export const letGoOfHold = (backend: Backend, session: Session): void => {
  const { record, holdId } = session;
  if (holdId && record.scaPendingTransaction?.id === holdId) record.scaPendingTransaction = null;
  if (holdId) releaseHold(backend, holdId);
  session.isAuthorised = false;
};

/**
 * Takes the money for an ended session, and releases what was held for it. A transfer is left to its driver.
 * `isMethodAlone`: the driver has just chosen what is to pay.
 */
export const settle = (backend: Backend, session: Session, isMethodAlone = false): void => {
  const { record, userId } = session;
  const user = backend.world.users.get(userId);
  if (record.totalAmount === 0 || !user) markPaid(backend, session);
  else takeMoney(backend, user, session, isMethodAlone);
  letGoOfHold(backend, session);
};

/** Pays what sessions owe to the balance, as soon as it holds enough: their driver was asked to top up. */
export const payDebts = (backend: Backend, user: User): void => {
  for (const session of backend.world.sessions.values()) {
    const { record, userId } = session;
    const isOwed = record.paymentStatus === 'failed' || record.paymentStatus === 'partially_paid';
    const isBalances = !record.paymentMethodId && !record.paymentMethodType;
    if (userId !== user.profile.id || !isOwed || !isBalances) continue;
    settle(backend, session);
    backend.broadcast.toUser(userId, 'SessionEnded', { session: record });
  }
};

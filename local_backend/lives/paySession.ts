import type { ChargingSession, PaymentMethod } from '@/backend_client';
import type { Backend } from '../Backend';
import { HERE } from '../http/HERE';
import { Refusal } from '../http/Refusal';
import { bankDecision } from '../rules/bankDecision';
import { drawOnAllowance } from '../rules/drawOnAllowance';
import { mayPay, methodsOf } from '../rules/payers';
import { findEvse, found, isRunning } from '../world/find';
import { operatorOfUser } from '../world/operatorOf';
import type { PaymentWish, Session } from '../world/Session';
import type { User } from '../world/User';
import { chargeMethod, closeOpenPayment, letGoOfHold, markPaid, settle } from './settle';
import { askToConfirm } from './transactions';

const payerOf = ({ world }: Backend, user: User, methodId: number | undefined): PaymentMethod => {
  const method = found(methodsOf(user).find(({ id }) => id === methodId));
  // A guest has no balance.
  if (user.deviceId === null && !mayPay(method, operatorOfUser(world, user).payments))
    throw new Refusal(422, 'Please top up your balance.');
  return method;
};

/** The driver pays an ended session; the answer says how that went. */
export const paySession = (backend: Backend, user: User, session: Session, wish: PaymentWish): ChargingSession => {
  const { paymentMethodId, walletType, bankTransferType } = wish;
  const { record } = session;
  if (record.paymentStatus === 'paid') return record;
  const isSaved = typeof paymentMethodId !== 'string';
  const method = isSaved ? payerOf(backend, user, paymentMethodId) : undefined;
  closeOpenPayment(backend, session);
  record.paymentMethodId = method?.id ?? null;
  record.paymentMethodType = isSaved ? 'card' : paymentMethodId;
  record.bankTransferType = bankTransferType ?? null;

  const tell = () => backend.broadcast.toUser(user.profile.id, 'SessionEnded', { session: record });
  if (method && bankDecision(method) !== 'asks') {
    chargeMethod(backend, user, session, method);
    tell();
    return record;
  }

  const { id: sessionId, currencyId } = record;
  const demand = { sessionId, amount: Number(record.amountDue), currencyId, method, walletType };
  const transaction = askToConfirm(backend, user, demand, (isPaid) => {
    record.scaPendingTransaction = null;
    if (isPaid) {
      markPaid(backend, session, {
        type: bankTransferType ? 'bank_transfer' : 'card',
        methodId: method?.id,
        walletType,
      });
      tell();
    } else if (!bankTransferType && session.openPaymentId === transaction.id) {
      Object.assign(record, { paymentStatus: 'failed', failureReason: 'The payment was not confirmed.' });
    }
  });
  session.openPaymentId = transaction.id;
  if (paymentMethodId !== 'bank_transfer') {
    record.scaPendingTransaction = transaction;
    record.failureReason = method ? 'Your bank asks you to confirm this payment.' : null;
    return record;
  }
  const page = `${HERE}/bank/payments/${transaction.id}`;
  return bankTransferType === 'pse'
    ? { ...record, paymentRedirectUrl: page, paymentSuccessUrl: `${page}/confirmed` }
    : { ...record, paymentReference: transaction.scaMeta?.stripeClientSecret ?? `sepa_${transaction.id}` };
};

/** Starts a seeded payment only when its driver first looks, so that the books start empty. */
export const beginSeededPayment = (backend: Backend, user: User, session: Session): void => {
  const wish = session.seededPayment;
  delete session.seededPayment;
  if (wish) paySession(backend, user, session, wish);
};

/** Changes how a session is paid; null is the balance. If the final amount is known, it is paid at once. */
export const changeMethod = (backend: Backend, user: User, session: Session, methodId: number | null): void => {
  const { record } = session;
  if (record.paymentStatus === 'paid') throw new Refusal(403, 'This session is paid already.');
  const method = methodId === null ? undefined : payerOf(backend, user, methodId);
  // Changing who pays no longer changes what an ended session costs.
  if (isRunning(session)) {
    const currentType = findEvse(backend.world, session.evseId)?.evse.currentType;
    drawOnAllowance(session, user, method, currentType ?? 'ac');
  }
  closeOpenPayment(backend, session);
  record.paymentMethodId = methodId;
  record.paymentMethodType = methodId === null ? null : 'card';
  record.bankTransferType = null;
  letGoOfHold(backend, session);
  if (!isRunning(session) && !record.idleFeeEligible) settle(backend, session, true);
};

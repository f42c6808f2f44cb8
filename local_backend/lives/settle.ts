import type { PaymentMethod } from '@/backend_client';
import type { Backend } from '../Backend';
import { HERE } from '../http/HERE';
import { bankDecision } from '../rules/bankDecision';
import type { Session } from '../world/Session';
import { balanceOf, changeBalance } from './wallet';

const RECEIPT_SECONDS = 10;

export const receiptUrl = ({ record }: Session): string => `${HERE}/documents/receipts/receipt-${record.id}.pdf`;

/** Why the payment fails; null: it is paid. */
const pay = (backend: Backend, session: Session, method: PaymentMethod | undefined): string | null => {
  const { record, userId } = session;
  const user = backend.world.users.get(userId);
  if (record.totalAmount === 0 || !user || record.paymentMethodType === 'wallet') return null;
  if (record.paymentMethodId !== null) {
    // Money that was held beforehand is simply taken.
    const decision = !method ? 'declines' : session.isAuthorised ? 'pays' : bankDecision(method);
    if (decision === 'asks') return 'Your bank asks you to confirm this payment.';
    return decision === 'declines' ? 'Your card was declined.' : null;
  }
  if (balanceOf(user) < record.totalAmount) return 'Your balance is too low.';
  changeBalance(backend, user, -record.totalAmount, { note: `Charging session ${record.id}` });
  return null;
};

export const markPaid = (backend: Backend, session: Session): void => {
  const { record, userId } = session;
  Object.assign(record, { paymentStatus: 'paid', amountDue: 0, failureReason: null, scaPendingTransaction: null });
  backend.clock.after(RECEIPT_SECONDS, () => {
    session.hasReceipt = true;
    const payload = { sessionId: record.id, receiptUrl: receiptUrl(session) };
    backend.broadcast.toUser(userId, 'AllSessionReceiptsAreIssued', payload);
  });
};

/** Takes the money for an ended session. */
export const settle = (backend: Backend, session: Session): void => {
  const { record, userId } = session;
  const methods = backend.world.users.get(userId)?.paymentMethods ?? [];
  const reason = pay(
    backend,
    session,
    methods.find(({ id }) => id === record.paymentMethodId),
  );
  if (reason === null) markPaid(backend, session);
  else Object.assign(record, { paymentStatus: 'failed', amountDue: record.totalAmount, failureReason: reason });
};

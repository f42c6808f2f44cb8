import { type ChargingSession, PaymentStatusEnum } from '@/backend_client';
import { paymentNotes } from '@/features/payments/data/paymentNotes';

import { transfers } from './transfers';

/** With another method, the user would pay a second time. */
const SETTLED = { canChangePaymentMethod: false };
const PAID = {
  ...SETTLED,
  paymentStatus: PaymentStatusEnum.Paid,
  amountDue: 0,
  failureReason: null,
  scaPendingTransaction: null,
};
export const TRANSFERRED = { ...SETTLED, isProcessingBankTransfer: true };

/** After this time a confirmation may have failed, and is asked for again; it can't charge the user twice. */
const CONFIRMED_MS = 15 * 60_000;

const confirmationOf = ({ id }: ChargingSession) => `confirmation/${id}`;

/** What a session's record says of its payment, as one text to compare. */
export const paymentIn = ({ paymentStatus, amountDue, failureReason }: ChargingSession): string =>
  [paymentStatus, Number(amountDue), failureReason].join();

export const noteTransfer = (session: ChargingSession): void => transfers.keep(session.id, paymentIn(session));

export const noteConfirmation = (session: ChargingSession): void => {
  const { scaPendingTransaction: waiting } = session;
  if (waiting) paymentNotes.keep(confirmationOf(session), waiting.id);
};

/**
 * The session as its user should see it. The backend hears of a confirmed payment seconds later, and of a transfer's
 * money up to two weeks later. Until its record changes, nobody is to be asked to pay again.
 */
export const withPaymentUnderWay = (session: ChargingSession): ChargingSession => {
  const { paymentStatus, scaPendingTransaction: waiting } = session;
  if (paymentStatus === PaymentStatusEnum.Paid) {
    transfers.forget(session.id);
    paymentNotes.forget(confirmationOf(session));
    return session;
  }
  if (waiting && paymentNotes.read(confirmationOf(session), CONFIRMED_MS) === waiting.id)
    return { ...session, ...PAID };
  return transfers.isUnderWay(session.id, paymentIn(session)) ? { ...session, ...TRANSFERRED } : session;
};

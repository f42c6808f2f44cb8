import { type ChargingSession, PaymentStatusEnum } from '@/backend_client';
import { paymentNotes } from '@/features/payments/data/paymentNotes';

const PAID = { paymentStatus: PaymentStatusEnum.Paid, amountDue: 0, failureReason: null, scaPendingTransaction: null };

/** What the backend hasn't heard of by then may have failed. It is offered again, and being the same, never paid twice. */
const CONFIRMED_MS = 15 * 60_000;
/** Banks take up to two weeks. What hasn't come by then is owed again, and may keep its user from charging. */
const TRANSFERRED_MS = 14 * 24 * 3_600_000;

type Session = Pick<ChargingSession, 'id'>;
const transferOf = ({ id }: Session) => `transfer/${id}`;
const confirmationOf = ({ id }: Session) => `confirmation/${id}`;

/** What a session's record says of its payment. */
export const paymentIn = ({ paymentStatus, amountDue, failureReason }: ChargingSession): string =>
  [paymentStatus, Number(amountDue), failureReason].join();

export const noteTransfer = (session: ChargingSession): void =>
  paymentNotes.keep(transferOf(session), paymentIn(session));

export const noteConfirmation = (session: ChargingSession): void => {
  const { scaPendingTransaction: waiting } = session;
  if (waiting) paymentNotes.keep(confirmationOf(session), waiting.id);
};

/**
 * The session as it stands for its user. Of a confirmed payment the backend hears seconds later, of a transfer's money up
 * to two weeks; until its record has news, nobody is to be asked to pay again.
 */
export const withPaymentUnderWay = (session: ChargingSession): ChargingSession => {
  const { paymentStatus, scaPendingTransaction: waiting } = session;
  if (paymentStatus === PaymentStatusEnum.Paid) {
    [transferOf(session), confirmationOf(session)].forEach(paymentNotes.forget);
    return session;
  }
  if (waiting && paymentNotes.read(confirmationOf(session), CONFIRMED_MS) === waiting.id)
    return { ...session, ...PAID };
  const isTransferred = paymentNotes.read(transferOf(session), TRANSFERRED_MS) === paymentIn(session);
  return isTransferred ? { ...session, isProcessingBankTransfer: true } : session;
};

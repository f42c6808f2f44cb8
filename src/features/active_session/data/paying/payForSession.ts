/*
 * Sends one payment request for a session and writes the resulting record to the cached views of
 * that session. What the store knew before the request is the baseline: if the request fails, a
 * fresh read is compared with it to tell a payment that has begun from one that hasn't.
 */
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import type { AppDispatch } from '@/app/state/AppDispatch';
import { type ChargingSession, PaymentStatusEnum, type SDK, type SessionPayment } from '@/backend_client';
import { BANK_TRANSFER } from '@/features/payments/data/methods/waysToPay';

import type { GivenSessionId } from '../rules/GivenSessionId';
import { knownSession, showPayment } from './showPayment';

export interface SessionPay {
  sessionId: GivenSessionId;
  payload: SessionPayment;
}

/** Pays a session, and shows its new state: the bank may still have to ask. */
export const payForSession = async (
  sdk: SDK,
  { sessionId, payload }: SessionPay,
  dispatch: AppDispatch,
): Promise<ChargingSession> => {
  const session_id = String(sessionId);
  const read = async () => (await sdk.sessions().getSessionBySessionId({ session_id, withPowerHistory: true })).session;
  // Must be read before the request goes out, or the baseline could already hold the transaction
  // that this payment creates.
  const waitingBefore = dispatch(knownSession(sessionId))?.scaPendingTransaction?.id;
  // If 'a' was waiting before, a record with 'b' has begun. One with 'a' or with none hasn't, as a
  // missing id falls back to the old one.
  const hasBegun = ({ paymentStatus, scaPendingTransaction: waiting }: ChargingSession) =>
    paymentStatus === PaymentStatusEnum.Paid || (waiting?.id ?? waitingBefore) !== waitingBefore;

  const paying = sdk
    .sessions()
    .createSessionPay({ session_id, payload })
    .then((answer) => answer.session);
  // Looks after every failure, even a refusal: the payment may have gone through, and nobody is to pay twice.
  const session = await orFindOut(
    paying,
    async () => {
      const found = await read();
      dispatch(showPayment(sessionId, found));
      return hasBegun(found) ? found : undefined;
    },
    () => true,
  );

  const isRefused =
    session.paymentStatus === PaymentStatusEnum.Failed && !session.paymentReference && !session.paymentRedirectUrl;
  // A failed status that comes with a reference or a redirect isn't a refusal, so such a bank
  // transfer still shows as being processed.
  const isProcessingBankTransfer = payload.paymentMethodId === BANK_TRANSFER && !isRefused;
  dispatch(showPayment(sessionId, { ...session, isProcessingBankTransfer }));
  return session;
};

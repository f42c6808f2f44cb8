import { getResponseErrorMessage, isMessageNonEmpty } from '@/app/cache/getResponseErrorMessage';
import type { Translate } from '@/app/localisation/texts';
import type { AppThunk } from '@/app/state/AppDispatch';
import { type ChargingSession, PaymentStatusEnum, type SessionId, type SessionPayment } from '@/backend_client';
import { confirmPayment } from '@/features/active_session/data/paying/completePayment';
import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { WALLET_TYPE } from '@/features/payments/data/methods/waysToPay';
import { isPaymentProcessorWithSdk, type ProcessorType } from '@/features/payments/data/processor/processorRules';
import type { AskBank } from '@/features/payments/data/processor/transactionRules';

import { awaitsBank } from './payingRules';

/** What to tell the user. `undefined`: the bank or the wallet still waits, or they have closed the wallet. */
export type PayVerdict = { isPaid: true } | { isPaid: false; reason: string } | undefined;

/** Opens the phone's wallet for a session's waiting payment; `undefined` if it didn't open. */
export type AskWallet = (session: ChargingSession) => Promise<'paid' | 'failed' | undefined>;

interface Payment {
  sessionId: SessionId;
  paymentMethodId: SessionPayment['paymentMethodId'];
  type: ProcessorType | undefined;
}

export const refusalOf = (error: unknown, t: Translate): PayVerdict => {
  const message = getResponseErrorMessage(error)?.message;
  return { isPaid: false, reason: isMessageNonEmpty(message) ? message : t('pay-for-session:attempt-to-pay-failed') };
};

/** The outcome in an answer, for a payment that needs nothing more from the app. */
export const judge = (
  { paymentStatus, failureReason, scaPendingTransaction }: ChargingSession,
  t: Translate,
): PayVerdict => {
  if (paymentStatus === PaymentStatusEnum.Paid) return { isPaid: true };
  if (scaPendingTransaction && paymentStatus !== PaymentStatusEnum.Failed) return undefined;
  return { isPaid: false, reason: failureReason || t('addPaymentMethod:missing-payment-processor') };
};

/** Pays what is due with a saved method or the phone's wallet. If the bank asks in a sheet, that opens at once. */
export const payByCardOrWallet =
  (
    { sessionId, paymentMethodId, type }: Payment,
    { askWallet, askBank, t }: { askWallet: AskWallet; askBank: AskBank; t: Translate },
  ): AppThunk<Promise<PayVerdict>> =>
  async (dispatch) => {
    const isWallet = paymentMethodId === 'wallet';
    const payload = { paymentMethodId, ...(isWallet && { walletType: WALLET_TYPE }) };
    const { data: session, error } = await dispatch(
      SessionEndpoints.endpoints.createSessionPay.initiate({ sessionId, payload }, { track: false }),
    );
    if (!session) return refusalOf(error, t);
    const answer = isWallet ? await askWallet(session) : undefined;
    if (answer) return answer === 'paid' ? { isPaid: true } : undefined;
    const isOwn = session.scaPendingTransaction?.paymentMethod?.id === paymentMethodId;
    const asksInSheet = isPaymentProcessorWithSdk(type) && isOwn && awaitsBank(session);
    return judge(asksInSheet ? await dispatch(confirmPayment(session, askBank)) : session, t);
  };

/** Has the balance pay what is due. */
export const payByBalance =
  (sessionId: SessionId, t: Translate): AppThunk<Promise<PayVerdict>> =>
  async (dispatch) => {
    const { data: session, error } = await dispatch(
      SessionEndpoints.endpoints.updateSession.initiate({ sessionId, paymentMethodId: null }, { track: false }),
    );
    return session ? judge(session, t) : refusalOf(error, t);
  };

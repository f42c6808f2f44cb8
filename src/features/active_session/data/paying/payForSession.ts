import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import type { AppDispatch } from '@/app/state/AppDispatch';
import {
  type ChargingSession,
  PaymentProcessorTypeEnum,
  PaymentStatusEnum,
  type ScaMeta,
  type SDK,
  type SessionPayment,
} from '@/backend_client';
import { BANK_TRANSFER, WALLET_TYPES } from '@/features/payments/data/methods/waysToPay';
import { PaymentProcessorService } from '@/features/payments/data/processor/PaymentProcessorService';
import type { ProcessorType } from '@/features/payments/data/processor/processorRules';

import type { GivenSessionId } from '../rules/GivenSessionId';
import { knownSession, readSessionAgain, showPayment } from './showPayment';
import { noteConfirmation, withPaymentUnderWay } from './withPaymentUnderWay';

export interface SessionPay {
  sessionId: GivenSessionId;
  payload: SessionPayment;
  type?: ProcessorType;
}

/** What the bank wants the user to confirm; platform wallets have asked by themselves. */
const toConfirm = (
  { type, payload }: SessionPay,
  { scaPendingTransaction: transaction }: ChargingSession,
): ScaMeta | null | undefined =>
  type === PaymentProcessorTypeEnum.Stripe &&
  transaction?.paymentMethod?.id === payload.paymentMethodId &&
  !WALLET_TYPES.some((wallet) => wallet === transaction.walletType)
    ? transaction.scaMeta
    : undefined;

/** Pays, has the bank ask where it wants to, and shows the session as it is then. */
export const payForSession = async (sdk: SDK, pay: SessionPay, dispatch: AppDispatch): Promise<ChargingSession> => {
  const { sessionId, payload } = pay;
  const session_id = String(sessionId);
  const read = async () => (await sdk.sessions().getSessionBySessionId({ session_id, withPowerHistory: true })).session;
  const waitingBefore = dispatch(knownSession(sessionId))?.scaPendingTransaction?.id;
  const hasBegun = ({ paymentStatus, scaPendingTransaction: waiting }: ChargingSession) =>
    paymentStatus === PaymentStatusEnum.Paid || (waiting?.id ?? waitingBefore) !== waitingBefore;

  const paying = sdk
    .sessions()
    .createSessionPay({ session_id, payload })
    .then((answer) => answer.session);
  // The money may have gone all the same, also where the backend refuses to take it again; nobody is to pay twice.
  let session = await orFindOut(
    paying,
    async () => {
      const found = await read();
      dispatch(showPayment(sessionId, found));
      return hasBegun(found) ? found : undefined;
    },
    () => true,
  );

  const scaMeta = toConfirm(pay, session);
  if (scaMeta) {
    const confirmation = await PaymentProcessorService.completePayment(pay.type, scaMeta);
    // Without a secret nobody was asked.
    if (scaMeta.stripeClientSecret && !confirmation?.error) noteConfirmation(session);
    const found = await read().catch(() => void dispatch(readSessionAgain(sessionId)));
    session = withPaymentUnderWay(found ?? session);
  }
  const isRefused =
    session.paymentStatus === PaymentStatusEnum.Failed && !session.paymentReference && !session.paymentRedirectUrl;
  const isProcessingBankTransfer = payload.paymentMethodId === BANK_TRANSFER && !isRefused;
  dispatch(showPayment(sessionId, { ...session, isProcessingBankTransfer }));
  return session;
};

import { FRESH } from '@/app/cache/FRESH';
import type { AppThunk } from '@/app/state/AppDispatch';
import { type ChargingSession, PaymentStatusEnum } from '@/backend_client';
import type { AskBank } from '@/features/payments/data/processor/transactionRules';

import type { GivenSessionId } from '../rules/GivenSessionId';
import { SessionReads } from '../SessionReads';
import { knownSession, readHistoryAgain, readSessionAgain, showPayment } from './showPayment';
import { noteConfirmation, noteTransfer, TRANSFERRED, withPaymentUnderWay } from './withPaymentUnderWay';

// What the user does to pay a session outside the app's own requests.

/** Call this when the user has ordered a transfer. */
export const completeTransfer =
  (sessionId: GivenSessionId): AppThunk =>
  (dispatch) => {
    const session = dispatch(knownSession(sessionId));
    if (session) noteTransfer(session);
    // The backend may already have the money.
    if (session?.paymentStatus !== PaymentStatusEnum.Paid) dispatch(showPayment(sessionId, TRANSFERRED));
    dispatch(readHistoryAgain());
  };

/** Call this when the user has confirmed the session's payment, to the bank or in the phone's wallet. */
export const completeConfirmation =
  (session: ChargingSession): AppThunk =>
  (dispatch) => {
    noteConfirmation(session);
    dispatch(showPayment(session.id, withPaymentUnderWay(session)));
    dispatch(readHistoryAgain());
  };

/** Has the bank ask about the session's payment, and returns the session as it is after that. */
export const confirmPayment =
  (session: ChargingSession, askBank: AskBank): AppThunk<Promise<ChargingSession>> =>
  async (dispatch) => {
    const { id, scaPendingTransaction: waiting } = session;
    const isConfirmed = waiting ? await askBank(waiting).catch(() => false) : false;
    if (isConfirmed) dispatch(completeConfirmation(session));
    const { data: found } = await dispatch(SessionReads.endpoints.getSession.initiate(id, FRESH));
    if (found) dispatch(showPayment(id, found));
    else dispatch(readSessionAgain(id));
    return found ?? withPaymentUnderWay(session);
  };

import type { AppThunk } from '@/app/state/AppDispatch';
import type { ChargingSession } from '@/backend_client';

import type { GivenSessionId } from '../rules/GivenSessionId';
import { knownSession, readHistoryAgain, showPayment } from './showPayment';
import { noteConfirmation, noteTransfer, TRANSFERRED, withPaymentUnderWay } from './withPaymentUnderWay';

// What the user does to pay a session outside the app's own requests.

/** A transfer is ordered. */
export const completeTransfer =
  (sessionId: GivenSessionId): AppThunk =>
  (dispatch) => {
    const session = dispatch(knownSession(sessionId));
    if (session) noteTransfer(session);
    dispatch(showPayment(sessionId, TRANSFERRED));
    dispatch(readHistoryAgain());
  };

/** The payment for which the session waits is confirmed: to the bank, or in the phone's wallet. */
export const completeConfirmation =
  (session: ChargingSession): AppThunk =>
  (dispatch) => {
    noteConfirmation(session);
    dispatch(showPayment(session.id, withPaymentUnderWay(session)));
    dispatch(readHistoryAgain());
  };

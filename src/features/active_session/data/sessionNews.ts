import { tell } from '@/app/cache/tell';
import type { AppThunk } from '@/app/state/AppDispatch';
import { type Address, type ChargingSession, SessionStatusEnum } from '@/backend_client';

import { changeSession } from './changeSession';
import { updateActiveSessionCache } from './ongoing/activeSessionCache';
import { readSessionAgain } from './paying/showPayment';
import { withPaymentUnderWay } from './paying/withPaymentUnderWay';
import type { GivenSessionId } from './rules/GivenSessionId';
import { isSessionNotPaidOrPartiallyPaid } from './rules/sessionRules';
import { SessionReads } from './SessionReads';
import { updateHomeChargerSession } from './updateHomeChargerSession';

// Puts the backend's events about sessions into the cache. They only create entries for finished sessions, and for what
// no read would tell. Other news of unread sessions change nothing.

const { getAutochargeAuthorizationId, getFullSession, getSession, getSessionReceiptBySessionId, getSessionUnpaid } =
  SessionReads.endpoints;

/** Keeps what events lack: members that only answers contain, and a payment that is under way. */
const takeRecord = (session: ChargingSession, orElse?: ChargingSession): AppThunk =>
  changeSession(
    session.id,
    ({ powerStats, smartChargingSchedule, taxName }) =>
      withPaymentUnderWay({ powerStats, smartChargingSchedule, taxName, ...session }),
    orElse,
  );

/** Left unread: the first read then also finds older debts. */
const takeDebt =
  (session: ChargingSession): AppThunk =>
  (dispatch, getState) => {
    if (getSessionUnpaid.select()(getState()).isUninitialized) return;
    const unpaid = { session: withPaymentUnderWay(session) };
    if (isSessionNotPaidOrPartiallyPaid(unpaid.session.paymentStatus, unpaid.session.amountDue))
      dispatch(tell(getSessionUnpaid, undefined, () => unpaid, { orElse: unpaid }));
  };

export const takeChangedSession =
  (session: ChargingSession): AppThunk =>
  (dispatch) => {
    if (session.isPersonal) {
      dispatch(updateHomeChargerSession(session));
      return;
    }
    const isFinished = session.status === SessionStatusEnum.Finished;
    // Other networks report a charge or its price up to hours late: by then there is nothing left to watch.
    dispatch(updateActiveSessionCache(session, !isFinished));
    if (!isFinished) return;
    dispatch(takeRecord(session, session));
    dispatch(takeDebt(session));
  };

/** An ended session stays in the list of running ones, if it is there, until its summary was opened. */
export const takeEndedSession =
  (session: ChargingSession): AppThunk =>
  (dispatch, getState) => {
    dispatch(session.isPersonal ? updateHomeChargerSession(session) : updateActiveSessionCache(session, false));
    const isAskedFor = !getSession.select(session.id)(getState()).isUninitialized;
    dispatch(takeRecord(session, isAskedFor ? session : undefined));
    if (getFullSession.select(session.id)(getState()).isError) dispatch(readSessionAgain(session.id));
    dispatch(takeDebt(session));
  };

export const takeSessionReceipt =
  (sessionId: GivenSessionId, receiptUrl: Address): AppThunk =>
  (dispatch, getState) => {
    // Also replaces the error of a read that came too early.
    if (getSessionReceiptBySessionId.select(sessionId)(getState()).isUninitialized) return;
    dispatch(tell(getSessionReceiptBySessionId, sessionId, () => receiptUrl, { orElse: receiptUrl }));
  };

/** A charger has recognised a car, often before the question's screen has opened. Null: it was answered. */
export const takeAutochargeAuthorization = (value: { idTag: { id: number | null } }): AppThunk =>
  tell(getAutochargeAuthorizationId, undefined, () => value, { orElse: value });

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

// What the backend announces of sessions, written where it is shown. No more is created than a finished session's own
// entry, and what no read would tell: other news of what the app has not read change nothing.

const { getAutochargeAuthorizationId, getFullSession, getSession, getSessionReceiptBySessionId, getSessionUnpaid } =
  SessionReads.endpoints;

/** Some of it comes with answers only, and of a payment that is on its way the backend knows nothing. */
const takeRecord = (session: ChargingSession, orElse?: ChargingSession): AppThunk =>
  changeSession(
    session.id,
    ({ powerStats, smartChargingSchedule, taxName }) =>
      withPaymentUnderWay({ powerStats, smartChargingSchedule, taxName, ...session }),
    orElse,
  );

export const takeChangedSession =
  (session: ChargingSession): AppThunk =>
  (dispatch) => {
    if (session.isPersonal) {
      dispatch(updateHomeChargerSession(session));
      return;
    }
    dispatch(updateActiveSessionCache(session));
    if (session.status === SessionStatusEnum.Finished) dispatch(takeRecord(session, session));
  };

/** It stays among the running sessions, where it is listed, until its summary has been opened. */
export const takeEndedSession =
  (session: ChargingSession): AppThunk =>
  (dispatch, getState) => {
    dispatch(session.isPersonal ? updateHomeChargerSession(session) : updateActiveSessionCache(session, false));
    const isAskedFor = !getSession.select(session.id)(getState()).isUninitialized;
    dispatch(takeRecord(session, isAskedFor ? session : undefined));
    if (getFullSession.select(session.id)(getState()).isError) dispatch(readSessionAgain(session.id));
    // Whoever asks first is to hear of an older debt too.
    if (getSessionUnpaid.select()(getState()).isUninitialized) return;
    const unpaid = { session: withPaymentUnderWay(session) };
    if (isSessionNotPaidOrPartiallyPaid(unpaid.session.paymentStatus, unpaid.session.amountDue))
      dispatch(tell(getSessionUnpaid, undefined, () => unpaid, { orElse: unpaid }));
  };

export const takeSessionReceipt =
  (sessionId: GivenSessionId, receiptUrl: Address): AppThunk =>
  (dispatch, getState) => {
    // Who asked too early holds a refusal.
    if (getSessionReceiptBySessionId.select(sessionId)(getState()).isUninitialized) return;
    dispatch(tell(getSessionReceiptBySessionId, sessionId, () => receiptUrl, { orElse: receiptUrl }));
  };

/** A car has been recognised, often before the screen that asks has opened, or with null that question is answered. */
export const takeAutochargeAuthorization = (value: { idTag: { id: number | null } }): AppThunk =>
  tell(getAutochargeAuthorizationId, undefined, () => value, { orElse: value });

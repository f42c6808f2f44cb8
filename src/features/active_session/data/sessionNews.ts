import { SessionApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import { type Address, type ChargingSession, PaymentStatusEnum, SessionStatusEnum } from '@/backend_client';

import { updateActiveSessionCache } from './ongoing/activeSessionCache';
import { withPaymentUnderWay } from './paying/withPaymentUnderWay';
import type { GivenSessionId } from './rules/GivenSessionId';
import { isSessionNotPaidOrPartiallyPaid } from './rules/sessionRules';
import { SessionReads } from './SessionReads';
import { updateHomeChargerSession } from './updateHomeChargerSession';

// What the backend announces of sessions, written where it is shown. No more is created than a finished session's
// own entry, and what no read would tell: other news of what the app has not read change nothing.

const { getFullSession, getSession, getSessionReceiptBySessionId, getSessionUnpaid } = SessionReads.endpoints;
const { invalidateTags, updateQueryData, upsertQueryEntries } = SessionReads.util;

/** The curve of its power comes with answers only, and of a payment that is on its way the backend knows nothing. */
const withWhatIsKnown = (state: RootState, session: ChargingSession): ChargingSession => {
  const known = getSession.select(session.id)(state).data;
  return withPaymentUnderWay({ powerStats: known?.powerStats, ...session });
};

export const takeChangedSession =
  (session: ChargingSession): AppThunk =>
  (dispatch, getState) => {
    if (session.isPersonal) {
      dispatch(updateHomeChargerSession(session));
      return;
    }
    dispatch(updateActiveSessionCache(session));
    if (session.status !== SessionStatusEnum.Finished) return;
    const value = withWhatIsKnown(getState(), session);
    dispatch(upsertQueryEntries([{ endpointName: 'getSession', arg: session.id, value }]));
    // Its time without a fee runs out while the car stands there.
    dispatch(
      updateQueryData('getIdleFeeEligibleSession', undefined, (idling) => {
        if (String(idling.session?.id) === String(session.id)) idling.session = session;
      }),
    );
  };

/** It stays among the running sessions, where it is listed, until its summary has been opened. */
export const takeEndedSession =
  (session: ChargingSession): AppThunk =>
  (dispatch, getState) => {
    dispatch(session.isPersonal ? updateHomeChargerSession(session) : updateActiveSessionCache(session, false));
    const ended = withWhatIsKnown(getState(), session);
    // Also while its first read is under way, which a patch would miss.
    if (!getSession.select(session.id)(getState()).isUninitialized)
      dispatch(upsertQueryEntries([{ endpointName: 'getSession', arg: session.id, value: ended }]));
    dispatch(updateQueryData('getFullSession', session.id, (full) => ({ ...full, ...withPaymentUnderWay(session) })));
    if (isSessionNotPaidOrPartiallyPaid(ended.paymentStatus, ended.amountDue))
      dispatch(updateQueryData('getSessionUnpaid', undefined, () => ({ session: ended })));
    else if (ended.paymentStatus === PaymentStatusEnum.Paid)
      dispatch(
        updateQueryData('getSessionUnpaid', undefined, (unpaid) => {
          if (String(unpaid.session?.id) === String(session.id)) unpaid.session = null;
        }),
      );
    // What is being read for the first time holds nothing to patch, and its answer may be older than this.
    if (!getFullSession.select(session.id)(getState()).data)
      dispatch(invalidateTags([{ type: SessionApiTag.GetSession, id: `${session.id}/full` }]));
    if (!getSessionUnpaid.select()(getState()).data) dispatch(invalidateTags([SessionApiTag.GetUnpaidSession]));
  };

export const takeSessionReceipt =
  (sessionId: GivenSessionId, receiptUrl: Address): AppThunk =>
  (dispatch, getState) => {
    // Who asked too early holds a refusal, which no patch reaches.
    if (getSessionReceiptBySessionId.select(sessionId)(getState()).isUninitialized) return;
    dispatch(upsertQueryEntries([{ endpointName: 'getSessionReceiptBySessionId', arg: sessionId, value: receiptUrl }]));
  };

/** A car has been recognised, or with null the question about it has been answered. */
export const takeAutochargeAuthorization =
  (value: { idTag: { id: number | null } }): AppThunk =>
  (dispatch) => {
    // Often before the screen that asks has opened for the first time.
    dispatch(upsertQueryEntries([{ endpointName: 'getAutochargeAuthorizationId', arg: undefined, value }]));
  };

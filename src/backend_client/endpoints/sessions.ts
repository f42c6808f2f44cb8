/*
 * Declares the calls that follow a charging session through its life: ask whether it may start,
 * start it, watch or change it, end it, pay for it and find it again in the history. A start
 * answers a session, and its id fills `{session_id}` in the later calls. Two shapes divide the
 * answers: `withSession` where the type promises a session, `withSessionOrNone` where `session`
 * may be null.
 */
import type { Address, Day, SessionId } from '../records/forms';
import type { PaymentMethod } from '../records/money';
import type {
  ChargingSession,
  OngoingSessionGroup,
  SessionHistoryPage,
  SessionPayment,
  SessionStats,
  SessionUpdate,
  StartSessionPayload,
} from '../records/sessions';
import { paymentMethod, sessionStats } from '../shapes/money';
import { anything, list, record } from '../shapes/Shape';
import * as shapes from '../shapes/shapes';
import { endpoint, type NoMembers } from './endpoint';

/**
 * The active, unpaid and idle-fee lookups may have nothing to report, so their callers must handle
 * a null `session`; the same goes for `createSessionEnd`, although it names a session.
 * `getSessionOngoing` answers a list of groups instead. Start and pay are marked `isOnce`, since a
 * repeat could start or charge twice. `optionsSessionStart` takes the same payload as the start on
 * the same path but with the OPTIONS method, and its answer carries no session.
 */
export const sessions = {
  getProfileSessionHistory: endpoint<
    { start_date?: Day; end_date?: Day; page?: number; perPage?: number },
    SessionHistoryPage
  >('GET /app/profile/session_history', shapes.sessionHistory, {
    query: ['start_date', 'end_date', 'page', 'perPage'],
    argument: 'optional',
  }),
  getProfileSessionStats: endpoint<{ seconds?: string; start_date?: Day; end_date?: Day }, SessionStats>(
    'GET /app/profile/session_stats',
    sessionStats,
    { query: ['seconds', 'start_date', 'end_date'], argument: 'optional' },
  ),
  getSessionActive: endpoint<NoMembers, { session: ChargingSession | null }>(
    'GET /app/session/active',
    shapes.withSessionOrNone,
  ),
  getSessionOngoing: endpoint<NoMembers, OngoingSessionGroup[]>(
    'GET /app/session/ongoing',
    list(shapes.ongoingSessions),
  ),
  getSessionUnpaid: endpoint<NoMembers, { session: ChargingSession | null }>(
    'GET /app/session/unpaid',
    shapes.withSessionOrNone,
  ),
  getSessionIdleFeeEligible: endpoint<NoMembers, { session: ChargingSession | null }>(
    'GET /app/session/idle-fee-eligible',
    shapes.withSessionOrNone,
  ),
  createSessionStart: endpoint<{ payload: StartSessionPayload }, { session: ChargingSession }>(
    'POST /app/session/start',
    shapes.withSession,
    { isOnce: true },
  ),
  /** Asks whether a session with this payload may start: a refusal looks like that of the start itself. */
  optionsSessionStart: endpoint<{ payload: StartSessionPayload }, void>('OPTIONS /app/session/start', anything, {
    argument: 'optional',
  }),
  createSessionEnd: endpoint<{ session_id: SessionId }, { session: ChargingSession | null }>(
    'POST /app/session/{session_id}/end',
    shapes.withSessionOrNone,
  ),
  createSessionPay: endpoint<{ session_id: SessionId; payload: SessionPayment }, { session: ChargingSession }>(
    'POST /app/session/{session_id}/pay',
    shapes.withSession,
    { isOnce: true },
  ),
  getSessionBySessionIdReceiptsUrl: endpoint<{ session_id: SessionId }, { receiptUrl: Address }>(
    'GET /app/session/{session_id}/receipts-url',
    record(),
  ),
  createSessionBoost: endpoint<{ session_id: SessionId }, { session: ChargingSession }>(
    'POST /app/session/{session_id}/boost',
    shapes.withSession,
  ),
  getSessionBySessionId: endpoint<
    {
      /**
       * Fills the placeholder in the path, so it isn't in the `query` list.
       */
      session_id: SessionId;
      /**
       * This flag and the two after it ask for extra parts of the session. Each has to be named in
       * `query` below as well, because the type doesn't exist at run time.
       */
      withPowerHistory?: boolean;
      withSmartChargingSchedule?: boolean;
      withTaxName?: boolean;
    },
    { session: ChargingSession }
  >('GET /app/session/{session_id}', shapes.withSession, {
    query: ['withPowerHistory', 'withSmartChargingSchedule', 'withTaxName'],
  }),
  updateSession: endpoint<{ session_id: SessionId; payload: SessionUpdate }, { session: ChargingSession }>(
    'PATCH /app/session/{session_id}',
    shapes.withSession,
  ),
  createSessionWithSessionId: endpoint<{ session_id: SessionId }, { session: ChargingSession }>(
    'POST /app/session/{session_id}',
    shapes.withSession,
  ),
  getSessionBySessionIdApplicablePaymentMethods: endpoint<{ session_id: SessionId }, PaymentMethod[]>(
    'GET /app/session/{session_id}/applicable-payment-methods',
    list(paymentMethod),
    { wrapped: 'data' },
  ),
  /** A GET that changes state: never prefetch or repeat it. */
  getPersonalSessionBySessionIdToggleReimbursementEligibility: endpoint<{ session_id: SessionId }, void>(
    'GET /app/personal/session/{session_id}/toggleReimbursementEligibility',
    anything,
    { isOnce: true },
  ),
};

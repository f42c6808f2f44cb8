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
import { endpoint, type NoMembers } from './endpoint';

export const sessions = {
  getProfileSessionHistory: endpoint<
    { start_date?: Day; end_date?: Day; page?: number; perPage?: number },
    SessionHistoryPage
  >('GET /app/profile/session_history', {
    query: ['start_date', 'end_date', 'page', 'perPage'],
    argument: 'optional',
  }),
  getProfileSessionStats: endpoint<{ seconds?: string; start_date?: Day; end_date?: Day }, SessionStats>(
    'GET /app/profile/session_stats',
    { query: ['seconds', 'start_date', 'end_date'], argument: 'optional' },
  ),
  getSessionActive: endpoint<NoMembers, { session: ChargingSession | null }>('GET /app/session/active'),
  getSessionOngoing: endpoint<NoMembers, OngoingSessionGroup[]>('GET /app/session/ongoing'),
  getSessionUnpaid: endpoint<NoMembers, { session: ChargingSession | null }>('GET /app/session/unpaid'),
  getSessionIdleFeeEligible: endpoint<NoMembers, { session: ChargingSession | null }>(
    'GET /app/session/idle-fee-eligible',
  ),
  createSessionStart: endpoint<{ payload: StartSessionPayload }, { session: ChargingSession }>(
    'POST /app/session/start',
  ),
  /** Whether a session with this payload may start: a refusal fails like the start itself. */
  optionsSessionStart: endpoint<{ payload: StartSessionPayload }, void>('OPTIONS /app/session/start', {
    argument: 'optional',
  }),
  createSessionEnd: endpoint<{ session_id: SessionId }, { session: ChargingSession }>(
    'POST /app/session/{session_id}/end',
  ),
  createSessionPay: endpoint<{ session_id: SessionId; payload: SessionPayment }, { session: ChargingSession }>(
    'POST /app/session/{session_id}/pay',
  ),
  getSessionBySessionIdReceiptsUrl: endpoint<{ session_id: SessionId }, { receiptUrl: Address }>(
    'GET /app/session/{session_id}/receipts-url',
  ),
  createSessionBoost: endpoint<{ session_id: SessionId }, { session: ChargingSession }>(
    'POST /app/session/{session_id}/boost',
  ),
  getSessionBySessionId: endpoint<
    {
      session_id: SessionId;
      withPowerHistory?: boolean;
      withSmartChargingSchedule?: boolean;
      withTaxName?: boolean;
    },
    { session: ChargingSession }
  >('GET /app/session/{session_id}', { query: ['withPowerHistory', 'withSmartChargingSchedule', 'withTaxName'] }),
  updateSession: endpoint<{ session_id: SessionId; payload: SessionUpdate }, { session: ChargingSession }>(
    'PATCH /app/session/{session_id}',
  ),
  createSessionWithSessionId: endpoint<{ session_id: SessionId }, { session: ChargingSession }>(
    'POST /app/session/{session_id}',
  ),
  getSessionBySessionIdApplicablePaymentMethods: endpoint<{ session_id: SessionId }, PaymentMethod[]>(
    'GET /app/session/{session_id}/applicable-payment-methods',
    { wrapped: 'data' },
  ),
  /** A GET that changes state: never prefetch or repeat it. */
  getPersonalSessionBySessionIdToggleReimbursementEligibility: endpoint<{ session_id: SessionId }, void>(
    'GET /app/personal/session/{session_id}/toggleReimbursementEligibility',
  ),
};

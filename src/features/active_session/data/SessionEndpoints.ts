import { BANK_TRANSFER, WALLET_TYPES } from '@/app/brand/platformConstants';
import { fromBackend } from '@/app/cache/fromBackend';
import { SessionApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import {
  type ChargingSession,
  PaymentProcessorTypeEnum,
  type PaymentTransaction,
  type ScaMeta,
  type SessionPayment,
  type SessionUpdate,
  type StartSessionPayload,
} from '@/backend_client';
import { PaymentProcessorService } from '@/features/payments/data/processor/PaymentProcessorService';
import type { ProcessorType } from '@/features/payments/data/processor/processorRules';

import { updateActiveSessionCache } from './ongoing/activeSessionCache';
import type { GivenSessionId } from './rules/GivenSessionId';
import { SessionReads } from './SessionReads';
import { updateHomeChargerSession } from './updateHomeChargerSession';

/** Under these keys every screen follows the one request; `EndSession` is followed by the session's id. */
export const SessionCacheKeys = Object.freeze({
  StartSession: 'startSession',
  UpdateSession: 'updateSession',
  EndSession: 'endSession',
} as const);

interface SessionPay {
  sessionId: GivenSessionId;
  payload: SessionPayment;
  type?: ProcessorType;
}

/** What the bank wants the user to confirm; platform wallets have asked by themselves. */
const toConfirm = ({ type, payload }: SessionPay, transaction: PaymentTransaction | null): ScaMeta | null | undefined =>
  type === PaymentProcessorTypeEnum.Stripe &&
  transaction?.paymentMethod?.id === payload.paymentMethodId &&
  !WALLET_TYPES.some((wallet) => wallet === transaction.walletType)
    ? transaction.scaMeta
    : undefined;

/** Wherever the session is on screen it is the one that has just been paid, or not. */
const showPayment =
  (sessionId: GivenSessionId, changes: Partial<ChargingSession>): AppThunk =>
  (dispatch) => {
    const change = (session: ChargingSession) => void Object.assign(session, changes);
    dispatch(SessionReads.util.updateQueryData('getSession', sessionId, change));
    dispatch(SessionReads.util.updateQueryData('getFullSession', sessionId, change));
  };

export const SessionEndpoints = SessionReads.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    startSession: build.mutation<ChargingSession, StartSessionPayload>({
      queryFn: fromBackend(async (sdk, payload, { dispatch }) => {
        const { session } = await sdk.sessions().createSessionStart({ payload });
        dispatch(updateActiveSessionCache(session));
        return session;
      }),
      // Without an answer the session may run all the same: the list tells.
      invalidatesTags: (_, error) => (error && !error.response ? [SessionApiTag.GetOngoingSessions] : []),
    }),

    updateSession: build.mutation<ChargingSession, { sessionId: GivenSessionId } & SessionUpdate>({
      queryFn: fromBackend(async (sdk, { sessionId, ...payload }, { dispatch }) => {
        const { session } = await sdk.sessions().updateSession({ session_id: String(sessionId), payload });
        dispatch(session.isPersonal ? updateHomeChargerSession(session) : updateActiveSessionCache(session));
        return session;
      }),
    }),

    endSession: build.mutation<ChargingSession | null, GivenSessionId>({
      queryFn: fromBackend(async (sdk, id, { dispatch }) => {
        const { session } = await sdk.sessions().createSessionEnd({ session_id: String(id) });
        if (session) dispatch(updateActiveSessionCache(session));
        return session ?? null;
      }),
    }),

    /** Skips the random delay with which home chargers spare the grid. */
    boostRandomisedDelay: build.mutation<ChargingSession, GivenSessionId>({
      queryFn: fromBackend(async (sdk, id) => {
        const { session } = await sdk.sessions().createSessionBoost({ session_id: String(id) });
        return session;
      }),
    }),

    createSessionPay: build.mutation<ChargingSession, SessionPay>({
      queryFn: fromBackend(async (sdk, pay, { dispatch }) => {
        const { sessionId, payload } = pay;
        const session_id = String(sessionId);
        let { session } = await sdk.sessions().createSessionPay({ session_id, payload });
        const scaMeta = toConfirm(pay, session.scaPendingTransaction);
        if (scaMeta) {
          const confirmation = await PaymentProcessorService.completePayment(pay.type, scaMeta);
          if (!confirmation?.error) {
            ({ session } = await sdk.sessions().getSessionBySessionId({ session_id, withPowerHistory: true }));
          }
        }
        const isProcessingBankTransfer = payload.paymentMethodId === BANK_TRANSFER;
        dispatch(showPayment(sessionId, { ...session, isProcessingBankTransfer }));
        return session;
      }),
      invalidatesTags: (_, error, { sessionId }) => [
        SessionApiTag.GetProfileSessionHistory,
        SessionApiTag.GetProfileSessionStats,
        SessionApiTag.GetUnpaidSession,
        // The money may have gone all the same; nobody is to pay twice.
        ...(error ? [{ type: SessionApiTag.GetSession, id: String(sessionId) }] : []),
      ],
    }),

    /** Whether a home session counts toward the electricity-tax reimbursement. */
    toggleReimbursement: build.mutation<object, GivenSessionId>({
      queryFn: fromBackend(async (sdk, id, { dispatch }) => {
        const session_id = String(id);
        await sdk.sessions().getPersonalSessionBySessionIdToggleReimbursementEligibility({ session_id });
        dispatch(
          SessionReads.util.updateQueryData('getFullSession', id, (session) => {
            session.reimbursementEligibility = !session.reimbursementEligibility;
          }),
        );
        return {};
      }),
      invalidatesTags: [SessionApiTag.GetProfileSessionHistory],
    }),
  }),
});

export const {
  useGetOngoingSessionsQuery,
  useLazyGetOngoingSessionsQuery,
  useGetProfileSessionHistoryQuery,
  useGetProfileSessionStatsQuery,
  useGetSessionQuery,
  useLazyGetSessionQuery,
  useGetSessionReceiptBySessionIdQuery,
  useGetSessionUnpaidQuery,
  useGetAvailableSessionPaymentMethodsQuery,
  useLazyGetAvailableSessionPaymentMethodsQuery,
  useGetIdleFeeEligibleSessionQuery,
  useCreateSessionPayMutation,
  useStartSessionMutation,
  useUpdateSessionMutation,
  useEndSessionMutation,
  useLazyCheckCanSessionStartQuery,
  useGetAutochargeAuthorizationIdQuery,
  useGetFullSessionQuery,
  useLazyGetFullSessionQuery,
  useBoostRandomisedDelayMutation,
  useToggleReimbursementMutation,
} = SessionEndpoints;

import { BANK_TRANSFER, WALLET_TYPES } from '@/app/brand/platformConstants';
import { fromBackend } from '@/app/cache/fromBackend';
import { toRequestError } from '@/app/cache/RequestError';
import { SessionApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import {
  type ChargingSession,
  PaymentProcessorTypeEnum,
  type PaymentTransaction,
  type ScaMeta,
  type SDK,
  type SessionId,
  type SessionPayment,
  type SessionUpdate,
  type StartSessionPayload,
} from '@/backend_client';
import { PaymentProcessorService } from '@/features/payments/data/processor/PaymentProcessorService';
import type { ProcessorType } from '@/features/payments/data/processor/processorRules';

import { readOngoingSessionsAgain, updateActiveSessionCache } from './ongoing/activeSessionCache';
import { isSessionStoppingOrOver, nextTurn } from './ongoing/weighNews';
import type { GivenSessionId } from './rules/GivenSessionId';
import { isBoosted } from './rules/smartCharging';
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

/** Without an answer, or with that of a gateway, the charger may have been told all the same. */
const mayHaveActed = (error: unknown): boolean => (toRequestError(error).response?.status ?? 500) >= 500;

const takeAnswer = (session: ChargingSession, turn: number): AppThunk =>
  session.isPersonal ? updateHomeChargerSession(session) : updateActiveSessionCache(session, true, turn);

/** Reads what has become of a session; nothing where that fails too. */
const findOut =
  (sdk: SDK, session_id: SessionId): AppThunk<Promise<ChargingSession | undefined>> =>
  async (dispatch) => {
    const turn = nextTurn();
    const answer = await sdk
      .sessions()
      .getSessionBySessionId({ session_id, withPowerHistory: true, withSmartChargingSchedule: true })
      .catch(() => undefined);
    if (answer) dispatch(takeAnswer(answer.session, turn));
    return answer?.session;
  };

export const SessionEndpoints = SessionReads.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    startSession: build.mutation<ChargingSession, StartSessionPayload>({
      queryFn: fromBackend(async (sdk, payload, { dispatch }) => {
        const turn = nextTurn();
        try {
          const { session } = await sdk.sessions().createSessionStart({ payload });
          dispatch(updateActiveSessionCache(session, true, turn));
          return session;
        } catch (error) {
          if (mayHaveActed(error)) void dispatch(readOngoingSessionsAgain());
          throw error;
        }
      }),
    }),

    updateSession: build.mutation<ChargingSession, { sessionId: GivenSessionId } & SessionUpdate>({
      queryFn: fromBackend(async (sdk, { sessionId, ...payload }, { dispatch }) => {
        const session_id = String(sessionId);
        const turn = nextTurn();
        try {
          const { session } = await sdk.sessions().updateSession({ session_id, payload });
          dispatch(takeAnswer(session, turn));
          return session;
        } catch (error) {
          const isBoost = 'smartCharging' in payload && payload.smartCharging.enabled === false;
          const found = isBoost && mayHaveActed(error) && (await dispatch(findOut(sdk, session_id)));
          if (found && isBoosted(found)) return found;
          throw error;
        }
      }),
    }),

    endSession: build.mutation<ChargingSession | null, GivenSessionId>({
      queryFn: fromBackend(async (sdk, id, { dispatch }) => {
        const session_id = String(id);
        const turn = nextTurn();
        try {
          const { session } = await sdk.sessions().createSessionEnd({ session_id });
          if (session) dispatch(updateActiveSessionCache(session, true, turn));
          return session ?? null;
        } catch (error) {
          const found = mayHaveActed(error) && (await dispatch(findOut(sdk, session_id)));
          if (found && isSessionStoppingOrOver(found)) return found;
          throw error;
        }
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

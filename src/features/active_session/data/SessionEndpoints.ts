import { fromBackend } from '@/app/cache/fromBackend';
import { inTurn, soonInTurn } from '@/app/cache/inTurn';
import { mayHaveActed } from '@/app/cache/lost_answers/mayHaveActed';
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import { nextTurn } from '@/app/cache/news';
import { SessionApiTag } from '@/app/cache/tags';
import type { Asked } from '@/app/cache/tell';
import type { AppThunk } from '@/app/state/AppDispatch';
import {
  type ChargingSession,
  PaymentStatusEnum,
  type SDK,
  type SessionId,
  type SessionUpdate,
  type StartSessionPayload,
} from '@/backend_client';

import { startUnderWay } from './freshness/startUnderWay';
import { selectOngoingSessions, updateActiveSessionCache } from './ongoing/activeSessionCache';
import { sessionsIn } from './ongoing/placeSession';
import { isSessionStoppingOrOver } from './ongoing/sessionStage';
import { payForSession, type SessionPay } from './paying/payForSession';
import { knownSession, showPayment, tagsOfSession } from './paying/showPayment';
import { paymentIn } from './paying/withPaymentUnderWay';
import type { GivenSessionId } from './rules/GivenSessionId';
import { isBoosted, isBoostPlanned } from './rules/smartCharging';
import { sessionActions } from './sessionActions';
import { SessionReads } from './SessionReads';
import { selectHeardOf } from './sessionSlice';
import { updateHomeChargerSession } from './updateHomeChargerSession';

/** Cache keys under which all screens share the same request. For `EndSession`, the session's id is added. */
export const SessionCacheKeys = Object.freeze({
  StartSession: 'startSession',
  UpdateSession: 'updateSession',
  EndSession: 'endSession',
} as const);

const takeAnswer = (session: ChargingSession, asked: Asked): AppThunk =>
  session.isPersonal ? updateHomeChargerSession(session, asked) : updateActiveSessionCache(session, true, asked);

/** Reads a session, and returns it if it is as `isSought` wants it. */
const findOut =
  (
    sdk: SDK,
    session_id: SessionId,
    isSought: (session: ChargingSession) => boolean,
  ): AppThunk<Promise<ChargingSession | undefined>> =>
  async (dispatch) => {
    const readAt = nextTurn();
    const { session } = await sdk
      .sessions()
      .getSessionBySessionId({ session_id, withPowerHistory: true, withSmartChargingSchedule: true });
    dispatch(takeAnswer(session, { readAt }));
    return isSought(session) ? session : undefined;
  };

const CHANGED_BY_PAYING = [
  SessionApiTag.GetProfileSessionHistory,
  SessionApiTag.GetProfileSessionStats,
  SessionApiTag.GetUnpaidSession,
];

/** Returns the test by which a session shows that the change was made; `undefined` where that can't be seen. */
const signOf = (
  update: SessionUpdate,
  before: ChargingSession | undefined,
): ((session: ChargingSession) => boolean) | undefined => {
  if ('paymentMethodId' in update) {
    // Sessions that a wallet or a transfer pays have no method's id either, but a type.
    const isNamed = ({ paymentMethodId, paymentMethodType }: ChargingSession) =>
      update.paymentMethodId === null
        ? !paymentMethodId && !paymentMethodType
        : paymentMethodId === update.paymentMethodId;
    if (!before || !isNamed(before)) return isNamed;
    // The method was already the same, so only the payment's outcome can show that the change was made.
    return (session) => isNamed(session) && paymentIn(session) !== paymentIn(before);
  }
  return 'smartCharging' in update && update.smartCharging.enabled === false ? isBoosted : undefined;
};

export const SessionEndpoints = SessionReads.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    startSession: build.mutation<ChargingSession, StartSessionPayload>({
      queryFn: fromBackend(async (sdk, payload, { dispatch, getState }) => {
        // If the answer is lost, only a new session tells of this start. The list lacks sessions whose summary was
        // opened, though they may still be ending.
        const listed = selectOngoingSessions(getState()).data ?? (await sdk.sessions().getSessionOngoing({}));
        const before = [...sessionsIn(listed).map(({ id }) => id), ...Object.keys(selectHeardOf(getState()))];
        const askedAt = nextTurn();
        startUnderWay.note();
        const start = sessionActions(sdk).start(payload, async () => {
          const groups = await sdk.sessions().getSessionOngoing({});
          return sessionsIn(groups).find(({ id }) => !before.includes(id));
        });
        const session = await start.finally(startUnderWay.forget);
        dispatch(updateActiveSessionCache(session, true, { askedAt }));
        return session;
      }),
    }),

    updateSession: build.mutation<ChargingSession, { sessionId: GivenSessionId } & SessionUpdate>({
      queryFn: fromBackend(async (sdk, { sessionId, ...payload }, { dispatch }) => {
        const session_id = String(sessionId);
        const send = async () => {
          const askedAt = nextTurn();
          const { session } = await sdk.sessions().updateSession({ session_id, payload });
          dispatch(takeAnswer(session, { askedAt }));
          return session;
        };
        const schedule = 'smartCharging' in payload ? payload.smartCharging : undefined;
        // A car that is to charge at once can't wait for a schedule that hangs.
        const takeTurn = schedule?.enabled ? inTurn : soonInTurn;
        const change = schedule ? takeTurn(`schedule/${session_id}`, send) : send();
        const hasArrived = signOf(payload, dispatch(knownSession(session_id)));
        if (!hasArrived) return change;
        const look = (isSought: typeof hasArrived) => () => dispatch(findOut(sdk, session_id, isSought));
        // Browsers repeat an unanswered request by themselves, and the second is refused if the first has paid. So
        // after a refusal, a session that is paid with this method counts as success.
        const session = await orFindOut(
          orFindOut(change, look(hasArrived)),
          look((session) => hasArrived(session) && session.paymentStatus === PaymentStatusEnum.Paid),
          (error) => !mayHaveActed(error),
        );
        if ('paymentMethodId' in payload) dispatch(showPayment(session_id, session));
        return session;
      }),
      // The new method may have paid at once, and the user may already look at the summary again.
      invalidatesTags: (_, __, update) =>
        'paymentMethodId' in update ? [...CHANGED_BY_PAYING, ...tagsOfSession(update.sessionId)] : [],
    }),

    endSession: build.mutation<ChargingSession | null, GivenSessionId>({
      queryFn: fromBackend(async (sdk, id, { dispatch }) => {
        const askedAt = nextTurn();
        const look = () => dispatch(findOut(sdk, String(id), isSessionStoppingOrOver));
        const session = await sessionActions(sdk).stop(String(id), look);
        if (session) dispatch(updateActiveSessionCache(session, true, { askedAt }));
        return session;
      }),
    }),

    boostRandomisedDelay: build.mutation<ChargingSession, GivenSessionId>({
      queryFn: fromBackend((sdk, id, { dispatch }) =>
        sessionActions(sdk).boost(String(id), () => dispatch(findOut(sdk, String(id), isBoostPlanned))),
      ),
    }),

    createSessionPay: build.mutation<ChargingSession, SessionPay>({
      queryFn: fromBackend((sdk, pay, { dispatch }) => payForSession(sdk, pay, dispatch)),
      invalidatesTags: CHANGED_BY_PAYING,
    }),

    /** Switches whether a home session counts toward the electricity-tax reimbursement. */
    toggleReimbursement: build.mutation<object, GivenSessionId>({
      queryFn: fromBackend(async (sdk, id, { dispatch, getState }) => {
        const session_id = String(id);
        const shown = SessionReads.endpoints.getFullSession.select(id)(getState()).data;
        const wanted = !shown?.reimbursementEligibility;
        const look = async () => {
          const { session } = await sdk.sessions().getSessionBySessionId({ session_id });
          return Boolean(session.reimbursementEligibility) === wanted ? session : undefined;
        };
        const flip = () =>
          orFindOut<unknown>(
            sdk.sessions().getPersonalSessionBySessionIdToggleReimbursementEligibility({ session_id }),
            look,
          );
        // The backend can only toggle, so a repeated request would undo the change, as would another phone's. So this
        // looks before and after.
        if (!(await look())) {
          await flip();
          if (!(await untilAnswered(look))) await flip();
        }
        dispatch(showPayment(id, { reimbursementEligibility: wanted }));
        return {};
      }),
      invalidatesTags: [SessionApiTag.GetProfileSessionHistory],
    }),
  }),
});

export const {
  useGetOngoingSessionsQuery,
  useGetProfileSessionHistoryQuery,
  useGetProfileSessionStatsQuery,
  useGetSessionQuery,
  useLazyGetSessionQuery,
  useGetSessionReceiptBySessionIdQuery,
  useGetSessionUnpaidQuery,
  useGetAvailableSessionPaymentMethodsQuery,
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
/** @public */
export const { useLazyGetOngoingSessionsQuery, useLazyGetAvailableSessionPaymentMethodsQuery } = SessionEndpoints;

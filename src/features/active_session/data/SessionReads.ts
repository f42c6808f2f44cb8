import { fromBackend, withRetries } from '@/app/cache/fromBackend';
import { ifAnsweredSoon } from '@/app/cache/lost_answers/ifAnsweredSoon';
import { mayHaveActed } from '@/app/cache/lost_answers/mayHaveActed';
import { nextTurn } from '@/app/cache/news';
import { type PagedList, pagedList } from '@/app/cache/pagedList';
import { rtkBackoff } from '@/app/cache/rtkBackoff';
import { CHANGES_UNHEARD, SessionApiTag } from '@/app/cache/tags';
import {
  type Address,
  type ChargingSession,
  type Day,
  type PaymentMethod,
  type SessionHistoryPage,
  type SessionStats,
  type StartSessionPayload,
  PaymentStatusEnum,
} from '@/backend_client';

import { updateActiveSessionCache } from './ongoing/activeSessionCache';
import { OngoingSessionsEndpoints } from './ongoing/OngoingSessionsEndpoints';
import type { GivenSessionId } from './rules/GivenSessionId';
import { isBeingPaid, isSessionNotPaidOrPartiallyPaid } from './rules/sessionRules';
import { withPaymentUnderWay } from './paying/withPaymentUnderWay';

type SessionHistoryEntry = SessionHistoryPage['data'][number];

/** The days for which the backend is asked; without them it returns everything. */
export interface HistoryRange {
  startDate?: Day;
  endDate?: Day;
}

/** The ids 12 and "12" name the same session, and share one cache entry: a payment must reach every screen. */
const oneEntryPerSession = {
  serializeQueryArgs: ({ endpointName, queryArgs }: { endpointName: string; queryArgs: GivenSessionId }) =>
    `${endpointName}("${queryArgs}")`,
};

/** The amount is final only once the car has left the charger, and a debt may be paid on another device. */
const mayChangeUnheard = (session: ChargingSession | undefined): boolean =>
  Boolean(session?.idleFeeEligible) || isSessionNotPaidOrPartiallyPaid(session?.paymentStatus, session?.amountDue);

const retried = { maxRetries: 2, wait: rtkBackoff(2) };

/** All reads about sessions, except the list of running ones. */
export const SessionReads = OngoingSessionsEndpoints.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getProfileSessionHistory: build.query<PagedList<SessionHistoryEntry>, HistoryRange & { page?: number }>({
      ...pagedList(async (sdk, page, { startDate, endDate }) => {
        const range = { start_date: startDate, end_date: endDate };
        const { data, lastPage } = await sdk.sessions().getProfileSessionHistory({ ...range, ...page });
        const entries = data.map((entry) => ({ ...entry, session: withPaymentUnderWay(entry.session) }));
        return { data: entries, lastPage: Number(lastPage) };
      }),
      providesTags: [SessionApiTag.GetProfileSessionHistory, CHANGES_UNHEARD],
    }),

    getProfileSessionStats: build.query<SessionStats, HistoryRange>({
      queryFn: fromBackend((sdk, { startDate, endDate }) =>
        sdk.sessions().getProfileSessionStats({ seconds: '0', start_date: startDate, end_date: endDate }),
      ),
      providesTags: [SessionApiTag.GetProfileSessionStats, CHANGES_UNHEARD],
    }),

    getSession: build.query<ChargingSession, GivenSessionId>({
      ...oneEntryPerSession,
      queryFn: withRetries(
        fromBackend(async (sdk, id) => {
          const { session } = await sdk
            .sessions()
            .getSessionBySessionId({ session_id: String(id), withPowerHistory: true });
          return withPaymentUnderWay(session);
        }),
        retried,
      ),
      providesTags: (session, error, id) => [
        { type: SessionApiTag.GetSession, id: String(id) },
        // A summary may still wait for a read that got no answer.
        ...((error && !error.response) || isBeingPaid(session) || mayChangeUnheard(session) ? [CHANGES_UNHEARD] : []),
      ],
    }),

    /** A session with all that the summary and the smart-charging settings show. */
    getFullSession: build.query<ChargingSession, GivenSessionId>({
      ...oneEntryPerSession,
      queryFn: fromBackend(async (sdk, id) => {
        const { session } = await sdk.sessions().getSessionBySessionId({
          session_id: String(id),
          withPowerHistory: true,
          withSmartChargingSchedule: true,
          withTaxName: true,
        });
        return withPaymentUnderWay(session);
      }),
      providesTags: (session, _, id) => [
        { type: SessionApiTag.GetSession, id: `${id}/full` },
        ...(mayChangeUnheard(session) ? [CHANGES_UNHEARD] : []),
      ],
    }),

    getSessionReceiptBySessionId: build.query<Address, GivenSessionId>({
      ...oneEntryPerSession,
      queryFn: fromBackend(async (sdk, id) => {
        const { receiptUrl } = await sdk.sessions().getSessionBySessionIdReceiptsUrl({ session_id: String(id) });
        return receiptUrl;
      }),
      // A receipt is written some time after the payment.
      providesTags: (url) => (url ? [] : [CHANGES_UNHEARD]),
    }),

    getAvailableSessionPaymentMethods: build.query<PaymentMethod[], GivenSessionId>({
      ...oneEntryPerSession,
      queryFn: withRetries(
        fromBackend((sdk, id) =>
          sdk.sessions().getSessionBySessionIdApplicablePaymentMethods({ session_id: String(id) }),
        ),
        retried,
      ),
      providesTags: [SessionApiTag.GetAvailableSessionPaymentMethods],
    }),

    getSessionUnpaid: build.query<{ session: ChargingSession | null }, void>({
      queryFn: withRetries(
        fromBackend(async (sdk) => {
          const { session } = await sdk.sessions().getSessionUnpaid({});
          const seen = session && withPaymentUnderWay(session);
          return { session: seen?.paymentStatus === PaymentStatusEnum.Paid ? null : seen };
        }),
        retried,
      ),
      providesTags: [SessionApiTag.GetUnpaidSession, CHANGES_UNHEARD],
    }),

    /** The session that has ended while its car still occupies the charger. */
    getIdleFeeEligibleSession: build.query<{ session: ChargingSession | null }, void>({
      queryFn: withRetries(
        fromBackend(async (sdk, _, { dispatch }) => {
          const readAt = nextTurn();
          const answer = await sdk.sessions().getSessionIdleFeeEligible({});
          if (answer.session) dispatch(updateActiveSessionCache(answer.session, true, { readAt }));
          return answer;
        }),
        retried,
      ),
      providesTags: [SessionApiTag.GetIdleFeeEligibleSession, CHANGES_UNHEARD],
    }),

    /** Whether a session with this payload may start. A refusal has the same form as that of a start. */
    checkCanSessionStart: build.query<{ startDisabled: false }, StartSessionPayload>({
      queryFn: fromBackend(async (sdk, payload) => {
        await ifAnsweredSoon(sdk.sessions().optionsSessionStart({ payload }));
        return { startDisabled: false };
      }),
      // What it was refused for may be settled elsewhere, such as by a call to the operator. No answer is no refusal.
      providesTags: (_, error) => [
        SessionApiTag.CheckCanSessionStart,
        ...(error && !mayHaveActed(error) ? [CHANGES_UNHEARD] : []),
      ],
    }),

    /** Filled by the backend's events only. */
    getAutochargeAuthorizationId: build.query<{ idTag: { id: number | null } }, void>({
      queryFn: () => ({ data: { idTag: { id: null } } }),
      providesTags: [SessionApiTag.GetAutochargeAuthorizationId],
      keepUnusedDataFor: Infinity,
    }),
  }),
});

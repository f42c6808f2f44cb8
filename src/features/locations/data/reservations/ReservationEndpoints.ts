import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { getResponseErrorMessage, isMessageNonEmpty } from '@/app/cache/getResponseErrorMessage';
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import { CHANGES_UNHEARD, ReservationApiTag } from '@/app/cache/tags';
import { tell } from '@/app/cache/tell';
import { t } from '@/app/localisation/texts';
import type { AppThunk } from '@/app/state/AppDispatch';
import {
  type ActiveReservation,
  backendClock,
  type EvseId,
  type ReservationQueueInfo,
  type SDK,
} from '@/backend_client';

import { hasActiveReservation, type HeldReservation } from './reservationRules';

/** The reservation is read again too: of two changes the first may be answered last, and hide the second. */
const CHANGED = [ReservationApiTag.ReservationQueueByEvseId, ReservationApiTag.ActiveReservation];

const readReservation = async (sdk: SDK): Promise<HeldReservation> => {
  const { reservation, queued } = await sdk.reservations().getActiveReservation({});
  return { ...reservation, ...queued };
};

export const ReservationEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getActiveReservation: build.query<HeldReservation, void>({
      queryFn: fromBackend(readReservation),
      providesTags: [ReservationApiTag.ActiveReservation, CHANGES_UNHEARD],
    }),

    /** Why the user can't reserve an EVSE now; empty when they can. */
    getReservationRestriction: build.query<string, EvseId | void>({
      queryFn: fromBackend(async (sdk, evseId) => {
        if (!evseId) return '';
        const { restriction } = await sdk.reservations().getReservationRestrictionByEvseId({ evseId });
        return restriction;
      }),
      providesTags: [ReservationApiTag.ReservationRestriction, CHANGES_UNHEARD],
    }),

    /** Also ends the user's reservation at another EVSE. */
    createReservation: build.mutation<{ reservation: ActiveReservation }, EvseId>({
      queryFn: fromBackend(async (sdk, evseId, { dispatch }) => {
        const sentAt = Date.now();
        try {
          const answer = await orFindOut(sdk.reservations().createReservation({ payload: { evseId } }), async () => {
            const { reservation, queued } = await sdk.reservations().getActiveReservation({});
            const held = queued ?? reservation;
            return held?.evseId === evseId && hasActiveReservation(held) ? { reservation: held } : undefined;
          });
          const { reservedAt, periodMinutes } = answer.reservation;
          backendClock.compareBegun(reservedAt, periodMinutes, sentAt);
          dispatch(setActiveReservation(answer.reservation));
          dispatch(setRestriction(evseId, ''));
          return answer;
        } catch (error) {
          const message = getResponseErrorMessage(error)?.message;
          dispatch(setRestriction(evseId, isMessageNonEmpty(message) ? message : t('reservation:failure')));
          throw error;
        }
      }),
      invalidatesTags: CHANGED,
    }),

    deleteReservation: build.mutation<HeldReservation, ActiveReservation['id']>({
      queryFn: fromBackend(async (sdk, reservation_id, { dispatch }) => {
        const cancelled: Promise<{ reservation: HeldReservation }> = sdk
          .reservations()
          .deleteReservation({ reservation_id });
        // Looks after a refusal too: browsers repeat an unanswered request, and the second finds nothing to cancel.
        const { reservation } = await orFindOut(
          cancelled,
          async () => {
            const held = await readReservation(sdk);
            return hasActiveReservation(held) ? undefined : { reservation: held };
          },
          () => true,
        );
        dispatch(setActiveReservation({ ...reservation, reservedAt: undefined, periodMinutes: undefined }));
        return reservation;
      }),
      invalidatesTags: CHANGED,
    }),

    getReservationQueueByEvseId: build.query<ReservationQueueInfo, EvseId>({
      queryFn: fromBackend((sdk, evseId) => sdk.reservations().getReservationQueueByEvseId({ evseId })),
      providesTags: [ReservationApiTag.ReservationQueueByEvseId, CHANGES_UNHEARD],
    }),
  }),
});

export const {
  useGetActiveReservationQuery,
  useGetReservationRestrictionQuery,
  useCreateReservationMutation,
  useDeleteReservationMutation,
  useGetReservationQueueByEvseIdQuery,
} = ReservationEndpoints;

/** `orElse` shows the new reservation even where an earlier read has failed. */
const setActiveReservation = (reservation: HeldReservation): AppThunk =>
  tell(ReservationEndpoints.endpoints.getActiveReservation, undefined, () => reservation, { orElse: reservation });

/** Shows a refusal as the EVSE's restriction, beside the button, until a reservation succeeds. */
const setRestriction = (evseId: EvseId, restriction: string): AppThunk =>
  tell(ReservationEndpoints.endpoints.getReservationRestriction, evseId, () => restriction, { orElse: restriction });

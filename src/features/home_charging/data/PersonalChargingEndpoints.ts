import { afterSuccess } from '@/app/cache/afterSuccess';
import { FRESH } from '@/app/cache/FRESH';
import { fromBackend } from '@/app/cache/fromBackend';
import { orFindOut } from '@/app/cache/orFindOut';
import { PersonalChargingApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import {
  type ChargerId,
  type ChargingSession,
  type EvseId,
  type LooseNumber,
  type PersonalChargePoint,
  type PersonalChargePointEvse,
  type PersonalChargePointShare,
  type PersonalChargePointSmartChargingModeEnum,
  PersonalChargePointStatusEnum,
  type PersonalChargePointUpdate,
  type SessionId,
  type StartSessionPayload,
} from '@/backend_client';

import {
  removeHomeCharger,
  removeHomeChargerShare,
  replaceHomeChargerShare,
  setHomeEvseSession,
  upsertGetPersonalChargePoints,
} from './homeChargerCache';
import { isOwnHomeSession, isUnderWay } from './homeChargerRules';
import { PersonalChargingReads } from './PersonalChargingReads';

/** Under these keys every screen follows the one request. */
export const PersonalChargingCacheKeys = Object.freeze({ StopSession: 'stopSession', OnReboot: 'onReboot' } as const);

interface ShareOfCharger {
  chargePointId: ChargerId;
  shareId: PersonalChargePointShare['id'];
}

/**
 * A request without an answer may have acted all the same: the chargers are read again, and it counts as done where
 * `isDone` finds its session among them.
 */
const orAskChargers =
  (
    request: Promise<{ session: ChargingSession }>,
    isDone: (session: ChargingSession, evse: PersonalChargePointEvse) => boolean,
  ): AppThunk<Promise<ChargingSession>> =>
  (dispatch) =>
    orFindOut(
      request.then(({ session }) => session),
      async () => {
        const chargers = await dispatch(
          PersonalChargingReads.endpoints.getPersonalChargePoints.initiate(undefined, FRESH),
        ).unwrap();
        return (
          chargers.flatMap(({ evses }) => evses).find((evse) => evse.session && isDone(evse.session, evse))?.session ??
          undefined
        );
      },
    );

export const PersonalChargingEndpoints = PersonalChargingReads.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    updatePersonalChargePoint: build.mutation<
      PersonalChargePoint,
      { id: ChargerId; payload: PersonalChargePointUpdate | FormData }
    >({
      queryFn: fromBackend(async (sdk, { id, payload }, { dispatch }) => {
        const charger = await sdk.personal().updatePersonalChargePoint({ charge_point_id: id, payload });
        dispatch(upsertGetPersonalChargePoints(id, charger));
        return charger;
      }),
    }),

    /** Whether a change would be accepted; nothing is saved. */
    optionsPersonalChargePoint: build.mutation<
      null,
      {
        id: ChargerId;
        payload: { smart_charging: { mode: PersonalChargePointSmartChargingModeEnum }; postcode: string };
      }
    >({
      queryFn: fromBackend(async (sdk, { id, payload }) => {
        await sdk.personal().optionsPersonalChargePoint({ charge_point_id: id, payload });
        return null;
      }),
    }),

    /** Makes a charger the user's own, by what is printed on it. */
    createPersonalChargePoints: build.mutation<null, { id: string; pin: string; confirm: boolean }>({
      queryFn: fromBackend(async (sdk, payload) => {
        await sdk.personal().createPersonalChargePoints({ payload });
        return null;
      }),
      invalidatesTags: afterSuccess(PersonalChargingApiTag.GetPersonalChargePoints),
    }),

    /** From the request on the charger counts as not connected, until the backend tells otherwise. */
    personalChargePointReboot: build.mutation<PersonalChargePoint, ChargerId>({
      queryFn: fromBackend(async (sdk, id, { dispatch }) => {
        dispatch(upsertGetPersonalChargePoints(id, { status: PersonalChargePointStatusEnum.NoConnection }));
        const charger = await sdk.personal().createPersonalChargePointReboot({ charge_point_id: id });
        dispatch(upsertGetPersonalChargePoints(id, charger));
        return charger;
      }),
    }),

    /** A member only gives up the share. */
    deletePersonalChargePoint: build.mutation<null, ChargerId>({
      queryFn: fromBackend(async (sdk, id, { dispatch }) => {
        await sdk.personal().deletePersonalChargePoint({ charge_point_id: id });
        dispatch(removeHomeCharger(id));
        return null;
      }),
    }),

    /** Charges at full power at once. */
    boostSession: build.mutation<ChargingSession, EvseId>({
      queryFn: fromBackend((sdk, evseId, { dispatch }) =>
        dispatch(
          orAskChargers(
            sdk.sessions().createSessionStart({ payload: { evseId, smartCharging: { enabled: false } } }),
            (session, { id }) => id === evseId && isUnderWay(session) && !session.smartCharging?.enabled,
          ),
        ),
      ),
    }),

    startPersonalSession: build.mutation<ChargingSession, Pick<StartSessionPayload, 'evseId' | 'smartCharging'>>({
      queryFn: fromBackend(async (sdk, payload, { dispatch }) => {
        const session = await dispatch(
          orAskChargers(
            sdk.sessions().createSessionStart({ payload }),
            (found, { id }) => id === payload.evseId && isUnderWay(found) && isOwnHomeSession(found),
          ),
        );
        if (session) dispatch(setHomeEvseSession(payload.evseId, session));
        return session;
      }),
    }),

    endPersonalSession: build.mutation<ChargingSession, SessionId>({
      queryFn: fromBackend((sdk, session_id, { dispatch }) =>
        dispatch(
          orAskChargers(
            sdk.sessions().createSessionEnd({ session_id }),
            (session) => session.id === session_id && (session.status === 'stopping' || session.status === 'finished'),
          ),
        ),
      ),
    }),

    /** Only asks for it: the outcome comes as an event. */
    unlockConnector: build.mutation<null, { chargePointId: ChargerId; evseId: EvseId | string }>({
      queryFn: fromBackend(async (sdk, { chargePointId: charge_point_id, evseId }) => {
        await sdk.personal().createPersonalChargePointUnlockConnectorWithEvseId({ charge_point_id, evseId });
        return null;
      }),
    }),

    firmwareUpdate: build.mutation<null, ChargerId>({
      queryFn: fromBackend(async (sdk, charge_point_id) => {
        await sdk.personal().createPersonalChargePointFirmwareUpdates({ charge_point_id });
        return null;
      }),
    }),

    /** Tells the backend that the charger has got its Wi-Fi. */
    setBleProvisioning: build.mutation<object, ChargerId>({
      queryFn: fromBackend(async (sdk, charge_point_id) => {
        await sdk.personal().createPersonalChargePointBleProvisioning({ charge_point_id });
        return {};
      }),
    }),

    deletePersonalChargePointShare: build.mutation<null, ShareOfCharger>({
      queryFn: fromBackend(async (sdk, { chargePointId: charge_point_id, shareId: share_id }, { dispatch }) => {
        await sdk.personal().deletePersonalChargePointShare({ charge_point_id, share_id });
        dispatch(removeHomeChargerShare(charge_point_id, share_id));
        return null;
      }),
    }),

    createPersonalChargePointShareAccept: build.mutation<null, ShareOfCharger>({
      queryFn: fromBackend(async (sdk, { chargePointId: charge_point_id, shareId: share_id }, { dispatch }) => {
        const share = await sdk.personal().createPersonalChargePointShareAccept({ charge_point_id, share_id });
        dispatch(replaceHomeChargerShare(charge_point_id, share));
        return null;
      }),
    }),

    /** Asks the owner of a charger for a share of it, by the owner's link. */
    createPersonalChargePointShareRequestShare: build.mutation<
      null,
      { sharingCode: string; timestamp: LooseNumber; userId: number }
    >({
      queryFn: fromBackend(async (sdk, payload) => {
        await sdk.personal().createPersonalChargePointShareRequestShare({ payload });
        return null;
      }),
    }),
  }),
});

export const {
  useGetPersonalChargePointsQuery,
  useLazyGetPersonalChargePointsQuery,
  useLazyGetPersonalChargePointByChargePointIdQuery,
  useGetPersonalChargerFirmwareCheckQuery,
  useLazyGetPersonalChargerFirmwareCheckQuery,
  useGetTimezonesQuery,
  useUpdatePersonalChargePointMutation,
  useGetSettingPersonalChargingQuery,
  useCreatePersonalChargePointsMutation,
  usePersonalChargePointRebootMutation,
  useDeletePersonalChargePointMutation,
  useBoostSessionMutation,
  useStartPersonalSessionMutation,
  useEndPersonalSessionMutation,
  useUnlockConnectorMutation,
  useOptionsPersonalChargePointMutation,
  useGetSecurityEventsQuery,
  useGetPersonalEvseByEvseIdentifierQuery,
  useFirmwareUpdateMutation,
  useSetBleProvisioningMutation,
  useGetPersonalChargePointByChargePointIdSharesQuery,
  useDeletePersonalChargePointShareMutation,
  useCreatePersonalChargePointShareAcceptMutation,
  useCreatePersonalChargePointShareRequestShareMutation,
} = PersonalChargingEndpoints;

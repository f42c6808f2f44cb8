import { afterSuccess } from '@/app/cache/afterSuccess';
import { fromBackend } from '@/app/cache/fromBackend';
import { inTurn } from '@/app/cache/inTurn';
import { ifTold } from '@/app/cache/lost_answers/ifTold';
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import { nextTurn } from '@/app/cache/news';
import { PersonalChargingApiTag } from '@/app/cache/tags';
import type { AppDispatch, AppThunk } from '@/app/state/AppDispatch';
import {
  type ChargerId,
  type ChargingSession,
  type EvseId,
  type LooseNumber,
  type PersonalChargePoint,
  type PersonalChargePointShare,
  type PersonalChargePointSmartChargingModeEnum,
  PersonalChargePointStatusEnum,
  type PersonalChargePointUpdate,
  type SDK,
  type SessionId,
  type StartSessionPayload,
} from '@/backend_client';
import { AT_ONCE } from '@/features/active_session/data/rules/smartCharging';
import { sessionActions } from '@/features/active_session/data/sessionActions';
import { updateHomeChargerSession } from '@/features/active_session/data/updateHomeChargerSession';

import {
  changeHomeChargers,
  removeHomeCharger,
  removeHomeChargerShare,
  replaceHomeChargerShare,
  upsertGetPersonalChargePoints,
} from './homeChargerCache';
import { isOwnHomeSession, isYetToStop } from './homeChargerRules';
import { holdsSettings } from './holdsSettings';
import { knownHomeChargers, PersonalChargingReads } from './PersonalChargingReads';
import { withTakenAway } from './withTakenAway';

/** Cache keys under which all screens follow the same request. The session's or the charger's id is added. */
export const PersonalChargingCacheKeys = Object.freeze({ StopSession: 'stopSession', OnReboot: 'onReboot' } as const);

interface ShareOfCharger {
  chargePointId: ChargerId;
  shareId: PersonalChargePointShare['id'];
}

type HomeStart = Pick<StartSessionPayload, 'evseId' | 'smartCharging'>;

// A request may have succeeded though its answer was lost. And after a refusal the screen is out of date: another user
// of the charger was faster, or has taken it back. So both have the chargers read again. These reads bypass the cache:
// if they fail too, a toast tells, and no error page replaces a running session.

const orLookAgain = <Answer>(change: Promise<Answer>, look: () => Promise<NoInfer<Answer> | undefined>) =>
  orFindOut(change, look, () => true);

/** The list may lack a charger that was taken away while the user's car charges there: reads that session. */
const readWhatIsLeft =
  (sdk: SDK, listed: PersonalChargePoint[]): AppThunk<Promise<PersonalChargePoint[]>> =>
  async (dispatch, getState) => {
    const left = knownHomeChargers(getState()).filter(
      ({ id, isTakenAway }) => isTakenAway && !listed.some((charger) => charger.id === id),
    );
    const read = left.map(async (charger) => {
      const askedAt = nextTurn();
      const [evse] = charger.evses;
      if (!evse?.session) return charger;
      const session_id = evse.session.id;
      const answer = await ifTold(() => sdk.sessions().getSessionBySessionId({ session_id }))();
      if (!answer) return charger;
      const { session } = answer;
      dispatch(updateHomeChargerSession(session, { askedAt }));
      return { ...charger, evses: [{ ...evse, session }] };
    });
    return Promise.all(read);
  };

const readChargersAgain = async (sdk: SDK, dispatch: AppDispatch): Promise<PersonalChargePoint[]> => {
  const readAt = nextTurn();
  const listed = await sdk.personal().getPersonalChargePoints({});
  dispatch(changeHomeChargers((known) => withTakenAway(known, listed), { readAt }));
  return [...listed, ...(await dispatch(readWhatIsLeft(sdk, listed)))];
};

const startAtHome = async (sdk: SDK, payload: HomeStart, dispatch: AppDispatch): Promise<ChargingSession> => {
  const askedAt = nextTurn();
  const session = await sessionActions(sdk, orLookAgain).start(payload, async () => {
    const evses = (await readChargersAgain(sdk, dispatch)).flatMap((charger) => charger.evses);
    const found = evses.find(({ id }) => id === payload.evseId)?.session;
    const isYetToBoost = payload.smartCharging?.enabled === false && found?.smartCharging?.enabled;
    return found && isYetToStop(found) && isOwnHomeSession(found) && !isYetToBoost ? found : undefined;
  });
  // Without this, the page would offer to boost the last session until the charger's event arrives.
  if (session) dispatch(updateHomeChargerSession(session, { askedAt }));
  return session;
};

const readShareAgain = async (sdk: SDK, { chargePointId, shareId }: ShareOfCharger) => {
  const shares = await sdk.personal().getPersonalChargePointByChargePointIdShares({ charge_point_id: chargePointId });
  return shares.find(({ id }) => id === shareId);
};

export const PersonalChargingEndpoints = PersonalChargingReads.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    updatePersonalChargePoint: build.mutation<
      PersonalChargePoint,
      {
        id: ChargerId;
        /** A function is for settings that go out together with others: it gets the charger's latest record. */
        payload:
          | PersonalChargePointUpdate
          | FormData
          | ((charger: PersonalChargePoint | undefined) => PersonalChargePointUpdate);
      }
    >({
      queryFn: fromBackend(async (sdk, { id, payload }, { dispatch, getState }) => {
        const held = () => knownHomeChargers(getState()).find((each) => each.id === id);
        const read = () => sdk.personal().getPersonalChargePointByChargePointId({ charge_point_id: id });
        return inTurn(`charger/${id}`, async () => {
          const settings = typeof payload === 'function' ? payload(await read().catch(held)) : payload;
          const look = async () =>
            (await readChargersAgain(sdk, dispatch)).find((each) => each.id === id && holdsSettings(each, settings));
          const askedAt = nextTurn();
          const change = sdk.personal().updatePersonalChargePoint({ charge_point_id: id, payload: settings });
          const charger = await orLookAgain(change, look);
          dispatch(upsertGetPersonalChargePoints(id, charger, { askedAt }));
          return charger;
        });
      }),
    }),

    rereadPersonalChargePoints: build.mutation<PersonalChargePoint[], void>({
      queryFn: fromBackend((sdk, _, { dispatch }) => readChargersAgain(sdk, dispatch)),
    }),

    /** Asks whether the backend would accept a change. Nothing is saved. */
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

    /** Makes a charger the user's own, by the id and PIN that are printed on it. */
    createPersonalChargePoints: build.mutation<null, { id: string; pin: string; confirm: boolean }>({
      queryFn: fromBackend(async (sdk, payload) => {
        await sdk.personal().createPersonalChargePoints({ payload });
        return null;
      }),
      invalidatesTags: afterSuccess(PersonalChargingApiTag.GetPersonalChargePoints),
    }),

    /** The charger shows as not connected from the request on, until the backend tells otherwise. */
    personalChargePointReboot: build.mutation<PersonalChargePoint, ChargerId>({
      queryFn: fromBackend(async (sdk, id, { dispatch }) => {
        dispatch(upsertGetPersonalChargePoints(id, { status: PersonalChargePointStatusEnum.NoConnection }));
        const askedAt = nextTurn();
        const charger = await sdk.personal().createPersonalChargePointReboot({ charge_point_id: id });
        dispatch(upsertGetPersonalChargePoints(id, charger, { askedAt }));
        return charger;
      }),
    }),

    /** Removes the charger from the user's account; for a member, only the share. */
    deletePersonalChargePoint: build.mutation<null, ChargerId>({
      queryFn: fromBackend(async (sdk, id, { dispatch }) => {
        await orLookAgain<unknown>(sdk.personal().deletePersonalChargePoint({ charge_point_id: id }), async () =>
          (await readChargersAgain(sdk, dispatch)).some((charger) => charger.id === id) ? undefined : 'gone',
        );
        dispatch(removeHomeCharger(id));
        return null;
      }),
    }),

    /** Charges at full power at once. */
    boostSession: build.mutation<ChargingSession, EvseId>({
      queryFn: fromBackend((sdk, evseId, { dispatch }) =>
        startAtHome(sdk, { evseId, smartCharging: AT_ONCE }, dispatch),
      ),
    }),

    startPersonalSession: build.mutation<ChargingSession, HomeStart>({
      queryFn: fromBackend((sdk, payload, { dispatch }) => startAtHome(sdk, payload, dispatch)),
    }),

    endPersonalSession: build.mutation<ChargingSession | null, SessionId>({
      queryFn: fromBackend((sdk, session_id, { dispatch }) =>
        sessionActions(sdk, orLookAgain).stop(session_id, async () => {
          const evses = (await readChargersAgain(sdk, dispatch)).flatMap((charger) => charger.evses);
          const left = evses.find(({ session }) => session?.id === session_id)?.session ?? null;
          return left && isYetToStop(left) ? undefined : left;
        }),
      ),
    }),

    /** Only sends the request: the outcome comes as an event. */
    unlockConnector: build.mutation<null, { chargePointId: ChargerId; evseId: EvseId | string }>({
      queryFn: fromBackend(async (sdk, { chargePointId: charge_point_id, evseId }) => {
        await sdk.personal().createPersonalChargePointUnlockConnectorWithEvseId({ charge_point_id, evseId });
        return null;
      }),
    }),

    firmwareUpdate: build.mutation<null, ChargerId>({
      queryFn: fromBackend(async (sdk, charge_point_id, { dispatch }) => {
        await sdk.personal().createPersonalChargePointFirmwareUpdates({ charge_point_id });
        // Read in case that the event of the update's start gets lost.
        await readChargersAgain(sdk, dispatch).catch(() => undefined);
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
      queryFn: fromBackend(async (sdk, share, { dispatch }) => {
        const { chargePointId: charge_point_id, shareId: share_id } = share;
        await orLookAgain<unknown>(
          sdk.personal().deletePersonalChargePointShare({ charge_point_id, share_id }),
          async () => ((await readShareAgain(sdk, share)) ? undefined : 'gone'),
        );
        dispatch(removeHomeChargerShare(charge_point_id, share_id));
        return null;
      }),
    }),

    createPersonalChargePointShareAccept: build.mutation<null, ShareOfCharger>({
      queryFn: fromBackend(async (sdk, share, { dispatch }) => {
        const { chargePointId: charge_point_id, shareId: share_id } = share;
        const accepted = await orLookAgain(
          sdk.personal().createPersonalChargePointShareAccept({ charge_point_id, share_id }),
          async () => {
            const found = await readShareAgain(sdk, share);
            // The request is gone: the person who had sent it has withdrawn it.
            if (!found) dispatch(removeHomeChargerShare(charge_point_id, share_id));
            return found?.isPending ? undefined : found;
          },
        );
        dispatch(replaceHomeChargerShare(charge_point_id, accepted));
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
/** @public */
export const {
  useLazyGetPersonalChargePointsQuery,
  useLazyGetPersonalChargePointByChargePointIdQuery,
  useGetPersonalChargerFirmwareCheckQuery,
} = PersonalChargingEndpoints;

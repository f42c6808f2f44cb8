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
import { sessionActions } from '@/features/active_session/data/sessionActions';
import { updateHomeChargerSession } from '@/features/active_session/data/updateHomeChargerSession';

import {
  changeHomeChargers,
  removeHomeCharger,
  removeHomeChargerShare,
  replaceHomeChargerShare,
  setHomeEvseSession,
  upsertGetPersonalChargePoints,
} from './homeChargerCache';
import { isOwnHomeSession, isYetToStop } from './homeChargerRules';
import { holdsSettings } from './holdsSettings';
import { knownHomeChargers, PersonalChargingReads } from './PersonalChargingReads';
import { withTakenAway } from './withTakenAway';

/** Under these keys, followed by the session's or the charger's id, every screen follows the one request. */
export const PersonalChargingCacheKeys = Object.freeze({ StopSession: 'stopSession', OnReboot: 'onReboot' } as const);

interface ShareOfCharger {
  chargePointId: ChargerId;
  shareId: PersonalChargePointShare['id'];
}

type HomeStart = Pick<StartSessionPayload, 'evseId' | 'smartCharging'>;

// A request without an answer may have acted all the same, and after a refusal things aren't as the screen has them:
// somebody else who uses the charger was faster, or has taken it back. So what it was about is read again. These reads
// go past the cache: where they fail too, a toast says so, and no error page takes the place of a running session.

const orLookAgain = <Answer>(change: Promise<Answer>, look: () => Promise<NoInfer<Answer> | undefined>) =>
  orFindOut(change, look, () => true);

/** The list may leave out a charger that was taken away, though the reader's car charges there: its session tells. */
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
  const session = await sessionActions(sdk, orLookAgain).start(payload, async () => {
    const evses = (await readChargersAgain(sdk, dispatch)).flatMap((charger) => charger.evses);
    const found = evses.find(({ id }) => id === payload.evseId)?.session;
    const isYetToBoost = payload.smartCharging?.enabled === false && found?.smartCharging?.enabled;
    return found && isYetToStop(found) && isOwnHomeSession(found) && !isYetToBoost ? found : undefined;
  });
  // Until the charger follows, the page would offer to boost the last one again.
  if (session) dispatch(setHomeEvseSession(payload.evseId, session));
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
        /** Settings that go out with others are made of the charger as it is right then. */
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
        const askedAt = nextTurn();
        const charger = await sdk.personal().createPersonalChargePointReboot({ charge_point_id: id });
        dispatch(upsertGetPersonalChargePoints(id, charger, { askedAt }));
        return charger;
      }),
    }),

    /** A member only gives up the share. */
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
        startAtHome(sdk, { evseId, smartCharging: { enabled: false } }, dispatch),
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

    /** Only asks for it: the outcome comes as an event. */
    unlockConnector: build.mutation<null, { chargePointId: ChargerId; evseId: EvseId | string }>({
      queryFn: fromBackend(async (sdk, { chargePointId: charge_point_id, evseId }) => {
        await sdk.personal().createPersonalChargePointUnlockConnectorWithEvseId({ charge_point_id, evseId });
        return null;
      }),
    }),

    firmwareUpdate: build.mutation<null, ChargerId>({
      queryFn: fromBackend(async (sdk, charge_point_id, { dispatch }) => {
        await sdk.personal().createPersonalChargePointFirmwareUpdates({ charge_point_id });
        // Without events nothing else would tell that it has begun.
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
            // Whoever asked for it has thought better of it.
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

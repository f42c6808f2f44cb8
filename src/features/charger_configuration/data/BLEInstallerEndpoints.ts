import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { inTurn } from '@/app/cache/inTurn';
import type { ChargerId, InstallerChargePoint, InstallerChargePointUpdate } from '@/backend_client';

import {
  selectChargerBeingConfigured,
  selectPinForCharger,
  setChargerBeingConfigured,
  setPinForCharger,
  updateHeldCharger,
} from './bleInstallerSlice';
import { withLaterChanges } from './withLaterChanges';

type Settings = Omit<InstallerChargePointUpdate, 'pin'>;

/** What an installer asks about chargers. Nobody signs in for it: each charger's PIN opens it. */
export const BLEInstallerEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** Which of the Bluetooth names nearby are chargers. */
    discover: build.mutation<InstallerChargePoint[], string[]>({
      queryFn: fromBackend((sdk, data) => sdk.bleInstaller().createBleInstallerDiscover({ payload: { data } })),
    }),

    verifyPin: build.mutation<InstallerChargePoint, { id: ChargerId; pin: string }>({
      queryFn: fromBackend(async (sdk, payload, { dispatch, signal }) => {
        const charger = await sdk.bleInstaller().createBleInstallerVerifyPin({ payload });
        // An installer who has left meanwhile may have opened another charger.
        if (signal?.aborted) return charger;
        dispatch(setChargerBeingConfigured(charger));
        dispatch(setPinForCharger(payload.pin));
        return charger;
      }),
    }),

    updateCharger: build.mutation<
      InstallerChargePoint,
      /** A function is for settings that go out together with others: it gets the charger's latest record. */
      { id: ChargerId; payload: Settings | ((charger: InstallerChargePoint | undefined) => Settings) }
    >({
      queryFn: fromBackend(async (sdk, { id, payload }, { dispatch, getState }) => {
        const pin = selectPinForCharger(getState());
        const held = selectChargerBeingConfigured(getState());
        const read = () => sdk.bleInstaller().createBleInstallerVerifyPin({ payload: { id, pin: pin ?? '' } });
        return inTurn(`installer/${id}`, async () => {
          const settings = typeof payload === 'function' ? payload(await read().catch(() => held)) : payload;
          const charger = await sdk.bleInstaller().updateBleInstallerChargePoint({ id, payload: { ...settings, pin } });
          dispatch(updateHeldCharger(charger));
          return charger;
        });
      }),
    }),

    /** Makes the charger measure anew. */
    refreshCharger: build.mutation<InstallerChargePoint, ChargerId>({
      queryFn: fromBackend(async (sdk, id, { dispatch, getState }) => {
        const pin = selectPinForCharger(getState());
        const before = selectChargerBeingConfigured(getState());
        const charger = await sdk.bleInstaller().createBleInstallerChargePointRefresh({ id, payload: { pin } });
        const now = selectChargerBeingConfigured(getState());
        // Measuring takes a while, and settings that were saved meanwhile stay.
        dispatch(updateHeldCharger(now?.id === charger.id ? withLaterChanges(charger, before, now) : charger));
        return charger;
      }),
    }),
  }),
});

export const { useDiscoverMutation, useVerifyPinMutation, useUpdateChargerMutation, useRefreshChargerMutation } =
  BLEInstallerEndpoints;

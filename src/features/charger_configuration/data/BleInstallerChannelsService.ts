/*
 * Keeps the installer's chargers in the store in step with the backend's socket events. A search
 * result is compared with the stored list, and channels are joined or left by the difference
 * before the list is replaced. The charger being configured has a channel named after its prefix
 * and PIN, so both must be in the store before it can be joined, and still be there when it is
 * left. Without a socket the store is updated all the same, but nothing is subscribed.
 */
import { getSocket } from '@/app/backend/mobileSdk';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import { DynamicChannels, type InstallerChargePoint } from '@/backend_client';

import { BLEInstallerEndpoints } from './BLEInstallerEndpoints';
import {
  selectBleDevices,
  selectChargerBeingConfigured,
  selectPinForCharger,
  setChargerBeingConfigured,
  setDevices,
  setPinForCharger,
  updateHeldCharger,
} from './bleInstallerSlice';

const { BleInstaller } = DynamicChannels;
const { refreshCharger } = BLEInstallerEndpoints.endpoints;

/** The channel that tells everything about a charger. Its name contains the PIN. */
const configuredChannel = (state: RootState): string | undefined => {
  const prefix = selectChargerBeingConfigured(state)?.ble_provisioning_settings?.prefix;
  const pin = selectPinForCharger(state);
  // With prefix 'ABC' and PIN '4711' the name is 'ABC.4711'. If either is missing there is no
  // channel.
  return prefix && pin ? `${prefix}.${pin}` : undefined;
};

const subscribeDevice =
  (bleName: string): AppThunk =>
  (dispatch, getState) =>
    getSocket()
      ?.subscribeToDynamicChannel(BleInstaller, bleName)
      .listenToBleInstallerChargePointUnauthorizedChange(({ chargePoint }: { chargePoint?: InstallerChargePoint }) => {
        if (!chargePoint) return;
        // Read when the event arrives, not when the channel is joined, as the list may have
        // changed since. A charger that is no longer on it isn't added again.
        const devices = selectBleDevices(getState());
        dispatch(setDevices(devices.map((device) => (device.bleName === chargePoint.bleName ? chargePoint : device))));
      });

/** Keeps an installer's chargers current. Each charger found nearby has a channel, the one being configured another. */
export const BleInstallerChannelsService = {
  /** Takes over what a search has found. */
  setBleDevices:
    (devices: InstallerChargePoint[]): AppThunk =>
    (dispatch, getState) => {
      // Must be taken before the list is replaced below. With A and B stored and B and C found, A
      // is left, C is joined and B keeps its subscription. As these are sets, a name found twice
      // is joined once.
      const before = new Set(selectBleDevices(getState()).map(({ bleName }) => bleName));
      const found = new Set(devices.map(({ bleName }) => bleName));
      for (const name of before) if (!found.has(name)) getSocket()?.unsubscribeFromDynamicChannel(BleInstaller, name);
      for (const name of found) if (!before.has(name)) dispatch(subscribeDevice(name));
      dispatch(setDevices(devices));
    },

  // Joins whatever the store holds, without comparing. It is the counterpart of
  // `unsubscribeAllBLEDevices`, which leaves the channels but keeps the chargers in the store.
  subscribeAllBleDevices: (): AppThunk => (dispatch, getState) => {
    selectBleDevices(getState()).forEach(({ bleName }) => dispatch(subscribeDevice(bleName)));
    dispatch(BleInstallerChannelsService.subscribleConfiguredCharger());
  },

  subscribleConfiguredCharger: (): AppThunk => (dispatch, getState) => {
    const name = configuredChannel(getState());
    if (!name) return;
    // An event that arrives after the installer has moved on does no harm, as the reducer drops a
    // record whose id isn't the held one.
    getSocket()
      ?.subscribeToDynamicChannel(BleInstaller, name)
      .listenToBleInstallerChargePointChange(({ chargePoint }) => dispatch(updateHeldCharger(chargePoint)));
  },

  /** For when events may have been missed: a charger that was just given its Wi-Fi would never show as online. */
  rereadConfiguredCharger: (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const charger = selectChargerBeingConfigured(getState());
    // Untracked, as no component follows this request's state: the endpoint itself puts the answer
    // into the store.
    if (charger) await dispatch(refreshCharger.initiate(charger.id, { track: false }));
  },

  unsubscribeConfiguredCharger: (): AppThunk => (_, getState) => {
    const name = configuredChannel(getState());
    if (name) getSocket()?.unsubscribeFromDynamicChannel(BleInstaller, name);
  },

  /** For when the installer is done with the charger. */
  clearChargerBeingConfigured: (): AppThunk => (dispatch) => {
    // Has to come first: the channel's name is built from the charger and PIN that the next two
    // lines remove.
    dispatch(BleInstallerChannelsService.unsubscribeConfiguredCharger());
    dispatch(setChargerBeingConfigured());
    dispatch(setPinForCharger());
  },

  unsubscribeAllBLEDevices: (): AppThunk => () => getSocket()?.leaveDynamicChannels(BleInstaller),
};

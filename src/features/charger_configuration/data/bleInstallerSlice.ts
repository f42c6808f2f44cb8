/*
 * Holds what the installer's pages share: the mode flag, the chargers nearby, and the opened
 * charger with its PIN. Charger and PIN are set by separate actions that don't check each other,
 * so whoever opens or leaves a charger dispatches both. Records that arrive later take another
 * action, which can refresh the held charger but not switch to a different one.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';
import type { InstallerChargePoint } from '@/backend_client';

import { BleInstallerStorage } from './BleInstallerStorage';

export interface BleInstallerState {
  installerModeEnabled: boolean;
  /** Chargers found nearby. */
  devices: InstallerChargePoint[];
  /** The charger that was opened with its PIN, until the installer is done with it. */
  chargerBeingConfigured?: InstallerChargePoint;
  /** That charger's PIN. It stays in memory: never stored, never logged. */
  pinForCharger?: string;
}

/**
 * Declaration merging adds this slice to the shared state type, which is what lets the selectors
 * below read `bleInstaller`.
 */
declare module '@/app/state/RootState' {
  interface RootState {
    bleInstaller: BleInstallerState;
  }
}

/**
 * Changes the running state alone; the flag for the next start is written through
 * `BleInstallerStorage`.
 */
export const setInstallerModeEnabled = createAction<boolean>('setInstallerModeEnabled');
export const setDevices = createAction<InstallerChargePoint[]>('setDevices');
export const setChargerBeingConfigured = createAction<InstallerChargePoint | undefined>('setChargerBeingConfigured');
/** Ignored unless this very charger is being configured, as the PIN beside it is that charger's. */
export const updateHeldCharger = createAction<InstallerChargePoint>('updateHeldCharger');
export const setPinForCharger = createAction<string | undefined>('setPinForCharger');

/**
 * A function, so the stored flag is read whenever a fresh state is built and not once when the
 * module loads.
 */
const initialState = (): BleInstallerState => ({
  installerModeEnabled: BleInstallerStorage.getBLEInstallerEnabled(),
  devices: [],
});

/**
 * The `void` in the one-line cases drops the assigned value: Immer lets a reducer change the draft
 * or return a new state, not both.
 */
export const bleInstallerReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setInstallerModeEnabled, (state, { payload }) => void (state.installerModeEnabled = payload))
    .addCase(setDevices, (state, { payload }) => void (state.devices = payload))
    .addCase(setChargerBeingConfigured, (state, { payload }) => void (state.chargerBeingConfigured = payload))
    .addCase(updateHeldCharger, (state, { payload }) => {
      const held = state.chargerBeingConfigured;
      // With 601 held, a record of 602 is dropped. With nothing held every record is, so a late
      // answer can't reopen a charger that was left. The `?.` also lets an event without a charger
      // pass without an error.
      if (held && held.id === payload?.id) state.chargerBeingConfigured = payload;
    })
    .addCase(setPinForCharger, (state, { payload }) => void (state.pinForCharger = payload)),
);

export const selectInstallerModeEnabled = (state: RootState) => state.bleInstaller.installerModeEnabled;
export const selectBleDevices = (state: RootState) => state.bleInstaller.devices;
export const selectChargerBeingConfigured = (state: RootState) => state.bleInstaller.chargerBeingConfigured;
export const selectPinForCharger = (state: RootState) => state.bleInstaller.pinForCharger;

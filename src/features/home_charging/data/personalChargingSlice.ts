import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';
import type { ChargerId, UnlockConnectorResult } from '@/backend_client';

export interface PersonalChargingState {
  /** The charger that the home-charging tab is to bring into view. */
  focusPersonalChargerId?: ChargerId;
  /** How the last request to unlock a connector ended. */
  unlockConnectorStatus?: UnlockConnectorResult;
  /** Set while a connector is being unlocked; the outcome comes as an event. */
  isWaitingForUnlockConnectorResult?: boolean;
}

declare module '@/app/state/RootState' {
  interface RootState {
    personalCharging: PersonalChargingState;
  }
}

export const setFocusPersonalChargerId = createAction<ChargerId | undefined>('setFocusPersonalChargerId');
export const setUnlockConnectorStatus = createAction<UnlockConnectorResult | undefined>('setUnlockConnectorStatus');
export const setIsWaitingForUnlockConnectorResult = createAction<boolean>('setIsWaitingForUnlockConnectorResult');

const initialState: PersonalChargingState = {};

export const personalChargingReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setFocusPersonalChargerId, (state, { payload }) => void (state.focusPersonalChargerId = payload))
    .addCase(setUnlockConnectorStatus, (state, { payload }) => void (state.unlockConnectorStatus = payload))
    .addCase(
      setIsWaitingForUnlockConnectorResult,
      (state, { payload }) => void (state.isWaitingForUnlockConnectorResult = payload),
    ),
);

export const selectFocusPersonalChargerId = (state: RootState) => state.personalCharging.focusPersonalChargerId;
export const selectUnlockConnectorStatus = (state: RootState) => state.personalCharging.unlockConnectorStatus;
export const selectIsWaitingForUnlockConnectorResult = (state: RootState) =>
  state.personalCharging.isWaitingForUnlockConnectorResult;

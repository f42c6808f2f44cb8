/*
 * Condenses the store into the few facts that decide what the start reads. The selector compares
 * its five inputs by reference and builds a new object only when one differs, so selectors on top
 * of it can rely on its identity. Since the operator setup and the settings are among the inputs,
 * their answers can change the situation during the start.
 */
import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';
import type { CountryCode } from '@/backend_client';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { OperatorSetupEndpoints } from '@/features/operator_country/data/OperatorSetupEndpoints';
import { operatorStatus } from '@/features/operator_country/data/operatorStatus';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { selectSettings } from '@/features/operator_settings/data/selectSettings';

/** On this depends what the start has to read. */
export interface StartUpSituation {
  isSignedIn: boolean;
  isGuest: boolean;
  operatorCountry?: CountryCode;
  /** Someone who has yet to choose a country: what depends on it waits. */
  isCountryMissing: boolean;
  hasHomeCharging: boolean;
}

const { operatorSetup } = OperatorSetupEndpoints.endpoints;

/**
 * Without an argument this finds the cache entry for undefined, the argument with which the start
 * asks for the setup.
 */
const selectSetup = operatorSetup.select();
/**
 * Comparing with true makes settings that are still unknown count as no home charging.
 */
const selectHasHomeCharging = (state: RootState): boolean =>
  selectSettings(state)?.features?.personalCharging?.isEnabled === true;

/** The same object until something about it changes. */
export const selectStartUpSituation = createSelector(
  [
    selectIsAuthenticated,
    selectIsAdHoc,
    selectOperatorCountry,
    (state: RootState) => selectSetup(state).data,
    selectHasHomeCharging,
  ],
  (isSignedIn, isGuest, operatorCountry, setup, hasHomeCharging): StartUpSituation => ({
    isSignedIn,
    isGuest,
    operatorCountry,
    isCountryMissing: operatorStatus({ setup, operatorCountry, isSignedIn, isGuest }).isOperatorCountryNotSelected,
    hasHomeCharging,
  }),
);

import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';
import type { CountryCode, GlobalSettings } from '@/backend_client';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { OperatorSetupEndpoints } from '@/features/operator_country/data/OperatorSetupEndpoints';
import { operatorStatus } from '@/features/operator_country/data/operatorStatus';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { selectSettings } from '@/features/operator_settings/data/selectSettings';

/** Decides which reads are due. */
export interface Situation {
  isSignedIn: boolean;
  isGuest: boolean;
  operatorCountry?: CountryCode;
  /** The user has yet to choose a country: reads that depend on the country wait. */
  isCountryMissing: boolean;
  /** The operator's switches; missing until they are read. */
  features: GlobalSettings['features'] | undefined;
}

const selectSetup = OperatorSetupEndpoints.endpoints.operatorSetup.select();

/** The same object until something about it changes. */
export const selectSituation = createSelector(
  [
    selectIsAuthenticated,
    selectIsAdHoc,
    selectOperatorCountry,
    (state: RootState) => selectSetup(state).data,
    (state: RootState) => selectSettings(state)?.features,
  ],
  (isSignedIn, isGuest, operatorCountry, setup, features): Situation => ({
    isSignedIn,
    isGuest,
    operatorCountry,
    isCountryMissing: operatorStatus({ setup, operatorCountry, isSignedIn, isGuest }).isOperatorCountryNotSelected,
    features,
  }),
);

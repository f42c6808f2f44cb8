/*
 * Gathers the cached answers of three queries into one object, lacking only the `type` that
 * `postSignUpSteps` also needs. Selecting starts no request, so a part stays undefined until
 * something else has loaded it. The object is rebuilt only when one of the three answers changes.
 */
import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';
import { PaymentsEndpoints } from '@/features/payments/data/methods/PaymentsEndpoints';

import type { SignedInUser } from './postSignUpSteps';
import { ProfileEndpoints } from './ProfileEndpoints';

/**
 * Called without an argument, `select` finds the entry of a query that was also started without
 * one.
 */
const selectProfile = ProfileEndpoints.endpoints.getProfile.select();
const selectProfileFields = ProfileEndpoints.endpoints.getProfileFields.select();
const selectPaymentMethods = PaymentsEndpoints.endpoints.getPaymentMethods.select();

export type KnownUser = Omit<SignedInUser, 'type'>;

/** What has been read of the user. */
export const selectKnownUser = createSelector(
  [
    (state: RootState) => selectProfile(state).data,
    (state: RootState) => selectProfileFields(state).data,
    (state: RootState) => selectPaymentMethods(state).data,
  ],
  (profile, profileFields, paymentMethods): KnownUser => ({ profile, profileFields, paymentMethods }),
);

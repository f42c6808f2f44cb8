/*
 * Hands out functions that each start one query through the store and return a promise of its
 * data. Nothing is read until a function is called, so the caller chooses the order and what may
 * run side by side. They dispatch the endpoints' `initiate` instead of using query hooks, and so
 * can run in the middle of an async flow.
 */
import { useMemo } from 'react';

import { FRESH } from '@/app/cache/FRESH';
import { useAppDispatch, useAppStore } from '@/app/state/hooks';
import { OngoingSessionsEndpoints } from '@/features/active_session/data/ongoing/OngoingSessionsEndpoints';
import { PersonalChargingReads } from '@/features/home_charging/data/PersonalChargingReads';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { PaymentsEndpoints } from '@/features/payments/data/methods/PaymentsEndpoints';
import { InvoiceEndpoints } from '@/features/profile/data/InvoiceEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { TermsEndpoints } from '../terms/TermsEndpoints';

const { getProfile, getProfileFields } = ProfileEndpoints.endpoints;
const { getPaymentMethods } = PaymentsEndpoints.endpoints;
const { getPersonalChargePoints } = PersonalChargingReads.endpoints;
const { getOngoingSessions } = OngoingSessionsEndpoints.endpoints;
const { getSettings } = SettingsEndpoints.endpoints;
const { getInvoiceDetails } = InvoiceEndpoints.endpoints;
const { getTerms } = TermsEndpoints.endpoints;

/** What the app needs to know of a user who has just come in. */
export const useFirstReads = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  // The same object comes back while `dispatch` and `store` stay the same, so callers can list it
  // as a dependency without their callbacks changing at each render.
  return useMemo(
    () => ({
      // `unwrap` makes a failed request reject; without it the promise would resolve to a result
      // that carries the error, and a caller's `await` would go on.
      readTerms: () => dispatch(getTerms.initiate(undefined, FRESH)).unwrap(),
      readProfile: () => dispatch(getProfile.initiate(undefined, FRESH)).unwrap(),
      readProfileFields: () => dispatch(getProfileFields.initiate(undefined, FRESH)).unwrap(),
      readPaymentMethods: () => dispatch(getPaymentMethods.initiate(undefined, FRESH)).unwrap(),
      readOngoingSessions: () => dispatch(getOngoingSessions.initiate(undefined, FRESH)).unwrap(),
      readHomeChargers: () => dispatch(getPersonalChargePoints.initiate(undefined, FRESH)).unwrap(),
      // The country is taken from the store at the time of the call, so one that was set after the
      // last render counts.
      readSettings: () => dispatch(getSettings.initiate(selectOperatorCountry(store.getState()), FRESH)).unwrap(),
      readInvoiceDetails: () => dispatch(getInvoiceDetails.initiate(undefined, FRESH)).unwrap(),
    }),
    [dispatch, store],
  );
};

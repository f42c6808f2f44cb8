/*
 * Joins the slices and the query cache into the app's one reducer, and decides what survives when
 * a user or a guest leaves. An ordinary action goes straight to the slices. On one of the two
 * reset actions the state is first cut down to the names listed for it, and the slices then handle
 * the same action. A new slice is thus cleared on both resets until it is added to a list.
 */
import { combineReducers, type Reducer } from '@reduxjs/toolkit';

import { api } from '@/app/cache/api';
import { devEndpointsReducer } from '@/app/developer_server/devEndpointsSlice';
import { appStateReset, guestStateReset } from '@/app/state/appStateReset';
import { genericAppStateReducer } from '@/app/state/genericAppState';
import { globalErrorReducers } from '@/app/state/globalErrors';
import type { RootState } from '@/app/state/RootState';
import { sessionReducer } from '@/features/active_session/data/sessionSlice';
import { settingsReducer } from '@/features/app_settings/data/settingsSlice';
import { authenticationReducer } from '@/features/auth/data/state/authenticationSlice';
import { termsAndPoliciesReducer } from '@/features/auth/data/terms/termsAndPoliciesSlice';
import { bleInstallerReducer } from '@/features/charger_configuration/data/bleInstallerSlice';
import { embeddedWebAppReducer } from '@/features/embedded_web_apps/data/embeddedWebAppSlice';
import { personalChargingReducer } from '@/features/home_charging/data/personalChargingSlice';
import { locationsReducer } from '@/features/locations/data/record/locationsSlice';
import { publicChargingReducer } from '@/features/map/data/publicChargingSlice';
import { bootstrapReducer } from '@/features/operator_country/data/state/bootstrapSlice';
import { operatorSetupReducer } from '@/features/operator_country/data/state/operatorSetupSlice';
import { paymentsReducer } from '@/features/payments/data/paymentSlice';
import { userSetupReducer } from '@/features/profile/data/userSetupSlice';
import { subscriptionsReducer } from '@/features/subscriptions/data/subscriptionsSlice';

/**
 * The `satisfies` clause ties this map to `RootState`: a key without a reducer, or with one for
 * another state, doesn't compile.
 */
const slices = combineReducers({
  operatorSetup: operatorSetupReducer,
  authentication: authenticationReducer,
  payment: paymentsReducer,
  session: sessionReducer,
  locationsDetails: locationsReducer,
  publicCharging: publicChargingReducer,
  personalCharging: personalChargingReducer,
  settings: settingsReducer,
  devEndpoints: devEndpointsReducer,
  termsAndPolicies: termsAndPoliciesReducer,
  userSetup: userSetupReducer,
  embeddedWebApp: embeddedWebAppReducer,
  subscriptions: subscriptionsReducer,
  bleInstaller: bleInstallerReducer,
  globalErrors: globalErrorReducers,
  genericAppState: genericAppStateReducer,
  bootstrap: bootstrapReducer,
  api: api.reducer,
} satisfies { [Key in keyof RootState]: Reducer<RootState[Key]> } & Record<string, unknown>);

/** What belongs to the device or the operator. `authentication` and `api` hold both kinds, and are cleared in part. */
const OUTLASTING_USER = [
  'operatorSetup',
  'bootstrap',
  'settings',
  'devEndpoints',
  'globalErrors',
  'genericAppState',
  'authentication',
  'api',
] as const satisfies (keyof RootState)[];

/** The map, the web page of a sign-up, its terms and an installer's work also go on when a guest leaves. */
const OUTLASTING_GUEST = [
  ...OUTLASTING_USER,
  'locationsDetails',
  'publicCharging',
  'embeddedWebApp',
  'termsAndPolicies',
  'bleInstaller',
] as const satisfies (keyof RootState)[];

/**
 * Keyed by action type. Other actions find nothing here, and their state passes on unchanged.
 */
const OUTLASTING: Partial<Record<string, readonly (keyof RootState)[]>> = {
  [appStateReset.type]: OUTLASTING_USER,
  [guestStateReset.type]: OUTLASTING_GUEST,
};

/** Every other slice begins anew when the user leaves. */
export const rootReducer: typeof slices = (state, action) => {
  // A slice that isn't kept receives `undefined` and so returns its initial state. When a guest
  // leaves, that happens to `payment`, `session`, `personalCharging`, `userSetup` and
  // `subscriptions`. The action still reaches the kept slices, which lets `authentication` and
  // `api` clear their own part.
  const kept = OUTLASTING[action.type];
  return slices(state && kept ? Object.fromEntries(kept.map((name) => [name, state[name]])) : state, action);
};

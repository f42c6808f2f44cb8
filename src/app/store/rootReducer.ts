import { combineReducers, type Reducer } from '@reduxjs/toolkit';

import { api } from '@/app/cache/api';
import { devEndpointsReducer } from '@/app/developer_server/devEndpointsSlice';
import { appStateReset, guestStateReset } from '@/app/state/appStateReset';
import { genericAppStateReducer } from '@/app/state/genericAppState';
import { globalErrorReducers } from '@/app/state/globalErrors';
import type { RootState } from '@/app/state/RootState';
import { reducers as account } from '@/features/account/data';
import { reducers as activeSession } from '@/features/active_session/data';
import { reducers as auth } from '@/features/auth/data';
import { reducers as chargerConfiguration } from '@/features/charger_configuration/data';
import { reducers as embeddedWebApps } from '@/features/embedded_web_apps/data';
import { reducers as homeCharging } from '@/features/home_charging/data';
import { reducers as map } from '@/features/map/data';
import { reducers as operatorCountry } from '@/features/operator_country/data';
import { reducers as payments } from '@/features/payments/data';
import { reducers as subscriptions } from '@/features/subscriptions/data';

/** Reading the features' reducers also brings their endpoints into the cache. */
const slices = combineReducers({
  operatorSetup: operatorCountry.operatorSetup,
  authentication: auth.authentication,
  payment: payments.payment,
  session: activeSession.session,
  publicCharging: map.publicCharging,
  personalCharging: homeCharging.personalCharging,
  settings: account.settings,
  devEndpoints: devEndpointsReducer,
  termsAndPolicies: auth.termsAndPolicies,
  userSetup: account.userSetup,
  embeddedWebApp: embeddedWebApps.embeddedWebApp,
  subscriptions: subscriptions.subscriptions,
  bleInstaller: chargerConfiguration.bleInstaller,
  globalErrors: globalErrorReducers,
  genericAppState: genericAppStateReducer,
  bootstrap: operatorCountry.bootstrap,
  api: api.reducer,
} satisfies { [Key in keyof RootState]: Reducer<RootState[Key]> } & Record<string, unknown>);

/** Of the device or the operator; `authentication` and `api` hold both kinds, and are cleared in part. */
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

/** The map, the page of a sign-up, its terms and an installer's work go on around a guest. */
const OUTLASTING_GUEST = [
  ...OUTLASTING_USER,
  'publicCharging',
  'embeddedWebApp',
  'termsAndPolicies',
  'bleInstaller',
] as const satisfies (keyof RootState)[];

const OUTLASTING: Partial<Record<string, readonly (keyof RootState)[]>> = {
  [appStateReset.type]: OUTLASTING_USER,
  [guestStateReset.type]: OUTLASTING_GUEST,
};

/** Every other slice begins anew when the user leaves. */
export const rootReducer: typeof slices = (state, action) => {
  const kept = OUTLASTING[action.type];
  return slices(state && kept ? Object.fromEntries(kept.map((name) => [name, state[name]])) : state, action);
};

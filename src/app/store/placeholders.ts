import type { Reducer } from '@reduxjs/toolkit';

/** Stands in for a feature's slice until the feature brings its own. */
const placeholder =
  <State extends object>(initialState: State): Reducer<State> =>
  (state = initialState) =>
    state;

export const placeholders = {
  operatorSetup: placeholder({ hasSkippedSetup: false, operatorCountry: null }),
  payment: placeholder({}),
  session: placeholder({ activeSessionsLastUpdatedAt: {} }),
  publicCharging: placeholder({ mapFilters: {} }),
  personalCharging: placeholder({}),
  settings: placeholder({ defaultLanguage: 'en', userLanguage: 'en', userTheme: 'LIGHT' }),
  userSetup: placeholder({
    postSignUp: { shouldShowPostSignUpFlow: false, stepsPostSignUpFlow: [], stepIndexPostSignUpFlow: 0 },
  }),
  embeddedWebApp: placeholder({}),
  subscriptions: placeholder({ subscriptionPaymentMethod: { isExternalBilling: false } }),
  bleInstaller: placeholder({ devices: [], installerModeEnabled: false }),
  bootstrap: placeholder({ isBootstrapping: false, isBootstrapped: false }),
};

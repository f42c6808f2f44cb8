import { combineReducers, type Reducer } from '@reduxjs/toolkit';

import { api } from '@/app/cache/api';
import { devEndpointsReducer } from '@/app/developer_server/devEndpointsSlice';
import { genericAppStateReducer } from '@/app/state/genericAppState';
import { globalErrorReducers } from '@/app/state/globalErrors';
import type { RootState } from '@/app/state/RootState';
import { reducers as auth } from '@/features/auth/data';

import { placeholders } from './placeholders';

/** Reading the features' reducers also brings their endpoints into the cache. */
export const rootReducer = combineReducers({
  operatorSetup: placeholders.operatorSetup,
  authentication: auth.authentication,
  payment: placeholders.payment,
  session: placeholders.session,
  publicCharging: placeholders.publicCharging,
  personalCharging: placeholders.personalCharging,
  settings: placeholders.settings,
  devEndpoints: devEndpointsReducer,
  termsAndPolicies: auth.termsAndPolicies,
  userSetup: placeholders.userSetup,
  embeddedWebApp: placeholders.embeddedWebApp,
  subscriptions: placeholders.subscriptions,
  bleInstaller: placeholders.bleInstaller,
  globalErrors: globalErrorReducers,
  genericAppState: genericAppStateReducer,
  bootstrap: placeholders.bootstrap,
  api: api.reducer,
} satisfies { [Key in keyof RootState]: Reducer<RootState[Key]> } & Record<string, unknown>);

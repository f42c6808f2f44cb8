import type { RootState } from '@/app/state/RootState';
import type { EmbeddedApp, EmbeddedWebAppTrigger } from '@/backend_client';
import { selectIsAlreadyAuthenticated, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { EmbeddedWebAppEndpoints } from './EmbeddedWebAppEndpoints';
import type { EmbeddedAppParams } from './embeddedWebAppSlice';
import { appToTrigger } from './triggerRules';

const { getEmbeddedApps } = EmbeddedWebAppEndpoints.endpoints;
const { getProfile } = ProfileEndpoints.endpoints;

/** The app that opens now, if any. The start-up keeps the list of them all. */
export const selectAppToTrigger = (
  state: RootState,
  trigger: EmbeddedWebAppTrigger,
  params?: EmbeddedAppParams,
): EmbeddedApp | undefined => {
  const isSignedIn = selectIsAuthenticated(state);
  return appToTrigger(
    {
      apps: getEmbeddedApps.select(selectOperatorCountry(state))(state).data,
      profile: isSignedIn ? getProfile.select()(state).data : undefined,
      isSignedIn,
      isAlreadyAuthenticated: selectIsAlreadyAuthenticated(state),
    },
    trigger,
    params,
  );
};

import { getMobileSDK } from '@/app/backend/mobileSdk';
import { tell } from '@/app/cache/tell';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { ActiveLoginLink } from '@/backend_client';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

export const setLoginLink = (
  change: (known: ActiveLoginLink | null | undefined) => ActiveLoginLink | null | undefined,
): AppThunk =>
  tell(SettingsEndpoints.endpoints.getLoginAndSignupSettings, undefined, (settings) => ({
    ...settings,
    activeLoginLink: change(settings.activeLoginLink),
  }));

/** A link works only once. After that there is nothing to wait for, and a new one may be requested. */
export const endLoginLink = setLoginLink((link) => link && { ...link, lifetimeInMinutes: 0 });

/** A refused link may have been used before, elsewhere or without the app's knowing: only the backend can tell. */
export const endLoginLinkIfUsed = (): AppThunk<Promise<void>> => async (dispatch) => {
  const settings = await getMobileSDK()
    .settings()
    .getSettingLoginAndSignup({})
    .catch(() => undefined);
  if (settings?.activeLoginLink === null) dispatch(endLoginLink);
};

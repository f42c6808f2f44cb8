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

/** A link lets in once: from then on there is nothing to wait for, and a new one may be asked for. */
export const endLoginLink = setLoginLink((link) => link && { ...link, lifetimeInMinutes: 0 });

/** What doesn't let in may have done so before, unheard or elsewhere: the backend knows whether the link still lives. */
export const endLoginLinkIfUsed = (): AppThunk<Promise<void>> => async (dispatch) => {
  const settings = await getMobileSDK()
    .settings()
    .getSettingLoginAndSignup({})
    .catch(() => undefined);
  if (settings?.activeLoginLink === null) dispatch(endLoginLink);
};

import { getMobileSDK } from '@/app/backend/mobileSdk';
import type { AppThunk } from '@/app/state/AppDispatch';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

/** A link lets in once: from then on there is nothing to wait for, and a new one may be asked for. */
export const endLoginLink = SettingsEndpoints.util.updateQueryData(
  'getLoginAndSignupSettings',
  undefined,
  ({ activeLoginLink }) => {
    if (activeLoginLink) activeLoginLink.lifetimeInMinutes = 0;
  },
);

/** What doesn't let in may have done so before, unheard or elsewhere: the backend knows whether the link still lives. */
export const endLoginLinkIfUsed = (): AppThunk<Promise<void>> => async (dispatch) => {
  const settings = await getMobileSDK()
    .settings()
    .getSettingLoginAndSignup({})
    .catch(() => undefined);
  if (settings?.activeLoginLink === null) dispatch(endLoginLink);
};

import type { AppThunk } from '@/app/state/AppDispatch';
import { selectHasStarted, started } from '@/app/state/genericAppState';
import { AuthenticationType, ThemeEnum } from '@/backend_client';
import { startUnderWay } from '@/features/active_session/data/freshness/startUnderWay';
import { selectHasOpenSession } from '@/features/active_session/data/ongoing/guestStay';
import { changeTheme } from '@/features/app_settings/data/theme/useThemeChange';
import { UserStorage } from '@/features/app_settings/data/UserStorage';
import { setPushNotificationProviderFields } from '@/features/auth/data/login/pushNotificationProvider';
import {
  selectIsAdHoc,
  selectIsAuthenticated,
  setIsAuthenticationSkipped,
  setSsoDetails,
} from '@/features/auth/data/state/authenticationSlice';
import { selectBootstrapState, setBootstrapState } from '@/features/operator_country/data/state/bootstrapSlice';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { selectSettings } from '@/features/operator_settings/data/selectSettings';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

const { getLoginAndSignupSettings } = SettingsEndpoints.endpoints;
const { getProfile } = ProfileEndpoints.endpoints;

/** An operator's own theme replaces the user's choice; one that the app doesn't know yet replaces nothing. */
const shouldChangeAppTheme = (theme: ThemeEnum | undefined): theme is 'LIGHT' | 'DARK' =>
  (theme === ThemeEnum.LIGHT || theme === ThemeEnum.DARK) && theme !== UserStorage.getUserTheme();

/**
 * Everything is there, at the start, for a newly chosen country or in another language: what the answers ask of the app
 * is done. The country selection moves on when it hears of it; so it only does when it waits for a country.
 */
export const completeStartUp = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const isStart = !selectHasStarted(state);
  const country = selectOperatorCountry(state);

  const login = getLoginAndSignupSettings.select()(state).data;
  // Those of a country that was looked at before would lock fields of the profile.
  if (login) dispatch(setSsoDetails(login.loginType === AuthenticationType.Sso ? login.ssoDetails : undefined));

  const theme = selectSettings(state)?.theme;
  if (shouldChangeAppTheme(theme)) dispatch(changeTheme(theme));

  // At the sign-in they would trade the only way to stop their car, or to pay for it, for an account.
  const mayCharge = selectHasOpenSession(state) || startUnderWay.isNoted();
  if (isStart && selectIsAdHoc(state) && mayCharge) dispatch(setIsAuthenticationSkipped(true));

  // Their sign-in may have broken off before it came to that.
  const profile = selectIsAuthenticated(state) && getProfile.select()(state).data;
  if (isStart && profile) setPushNotificationProviderFields({ userId: profile.id, email: profile.email });

  if (country && (isStart || selectBootstrapState(state).isBootstrapping))
    dispatch(setBootstrapState({ isBootstrapping: false, isBootstrapped: true }));
  dispatch(started());
};

/** What a newly chosen country needs could not be read: the country selection must not wait for it. */
export const giveUpCountry = (): AppThunk => (dispatch, getState) => {
  if (selectBootstrapState(getState()).isBootstrapping)
    dispatch(setBootstrapState({ isBootstrapping: false, isBootstrapped: false }));
};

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

/** An operator's own theme replaces the user's choice. A theme that this version doesn't know is ignored. */
const shouldChangeAppTheme = (theme: ThemeEnum | undefined): theme is 'LIGHT' | 'DARK' =>
  (theme === ThemeEnum.LIGHT || theme === ThemeEnum.DARK) && theme !== UserStorage.getUserTheme();

/**
 * Applies what was read: at the start, for a newly chosen country, or in another language. Only a country selection that
 * waits for its data is told, as it then moves on.
 */
export const completeStartUp = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const isStart = !selectHasStarted(state);
  const country = selectOperatorCountry(state);

  const login = getLoginAndSignupSettings.select()(state).data;
  // The details of a country that was chosen before would lock fields of the profile.
  if (login) dispatch(setSsoDetails(login.loginType === AuthenticationType.Sso ? login.ssoDetails : undefined));

  const theme = selectSettings(state)?.theme;
  if (shouldChangeAppTheme(theme)) dispatch(changeTheme(theme));

  // At the sign-in, a guest would lose the only way to stop their car, or to pay for it.
  const mayCharge = selectHasOpenSession(state) || startUnderWay.isNoted();
  if (isStart && selectIsAdHoc(state) && mayCharge) dispatch(setIsAuthenticationSkipped(true));

  // If the last sign-in broke off, the push service doesn't know the user yet.
  const profile = selectIsAuthenticated(state) && getProfile.select()(state).data;
  if (isStart && profile) setPushNotificationProviderFields({ userId: profile.id, email: profile.email });

  if (country && (isStart || selectBootstrapState(state).isBootstrapping))
    dispatch(setBootstrapState({ isBootstrapping: false, isBootstrapped: true }));
  dispatch(started());
};

/** Ends the wait of the country selection: the data of the chosen country couldn't be read. */
export const giveUpCountry = (): AppThunk => (dispatch, getState) => {
  if (selectBootstrapState(getState()).isBootstrapping)
    dispatch(setBootstrapState({ isBootstrapping: false, isBootstrapped: false }));
};

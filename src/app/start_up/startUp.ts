/*
 * Prepares the SDK client and the Redux store from what the device has stored. The client exists
 * first, then gets its listeners and its description of the app; the guest flag, the country and
 * the token follow. It returns early without a token, and again for a guest, so the flags of a
 * signed-in user are set only for somebody who is not a guest.
 */
import { buildConfiguration } from '@brand/buildConfiguration';

import { initializeMobileSDK, onTokenRefreshed } from '@/app/backend/mobileSdk';
import { thisApp } from '@/app/backend/thisApp';
import { api } from '@/app/cache/api';
import { LIST_OF_TERMS } from '@/app/cache/tags';
import { DEFAULT_LANGUAGE, toServerLanguage } from '@/app/localisation/languageTags';
import type { AppDispatch } from '@/app/state/AppDispatch';
import { DevConfigurationStorage } from '@/features/app_settings/data/DevConfigurationStorage';
import { UserStorage } from '@/features/app_settings/data/UserStorage';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import {
  setIsAdHoc,
  setIsAlreadyAuthenticated,
  setIsAuthenticated,
  setProvider,
} from '@/features/auth/data/state/authenticationSlice';
import { OperatorStorage } from '@/features/operator_country/data/state/OperatorStorage';

import { followOtherTabs } from './followOtherTabs';

/** Builds the backend client, has it introduce the app, and signs the user in whom this device remembers. */
export const startUp = async (dispatch: AppDispatch): Promise<void> => {
  const sdk = await initializeMobileSDK();
  followOtherTabs(sdk);
  onTokenRefreshed(() => void dispatch(api.util.invalidateTags([LIST_OF_TERMS])));
  const { internalAppVersion } = buildConfiguration.backendConfiguration;
  // Stored values win over the defaults; because of ||, an empty stored string also falls back.
  sdk
    .setLanguage(toServerLanguage(UserStorage.getUserLanguage() || DEFAULT_LANGUAGE))
    .setInternalAppVersion(DevConfigurationStorage.getInternalAppVersion() || internalAppVersion)
    .setDeviceId(thisApp.deviceId)
    .setPlatform(thisApp.platform)
    .setBundleId(thisApp.bundleId);

  // Stands before the token check, so a remembered guest is marked as one even when no token is
  // stored.
  const isGuest = AuthenticationService.getIsAdHoc();
  if (isGuest) dispatch(setIsAdHoc(true));

  const country = OperatorStorage.getOperatorCountry();
  if (country) sdk.setOperatorCountry(country);

  const token = AuthenticationService.getAuthToken();
  if (!token) return;
  sdk.setToken(token);
  if (isGuest) return;
  dispatch(setIsAuthenticated(true));
  dispatch(setIsAlreadyAuthenticated(true));
  dispatch(setProvider(AuthenticationService.getProvider()));
};

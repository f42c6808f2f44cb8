import { getMobileSDK, getSocket } from '@/app/backend/mobileSdk';
import { forgetAnswers, forgetGuestAnswers } from '@/app/cache/forgetAnswers';
import type { AppDispatch, AppThunk } from '@/app/state/AppDispatch';
import { appStateReset, guestStateReset } from '@/app/state/appStateReset';
import { resetUserUnAuth } from '@/app/state/globalErrors';
import { userStay } from '@/app/state/userStay';
import { DEV_SERVER_KEYS, StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { type AuthToken, DynamicChannels } from '@/backend_client';

import { resetPushNotificationProviderFields } from '../login/pushNotificationProvider';
import { setIsAdHoc, setProvider } from './authenticationSlice';
import { AuthStorage } from './AuthStorage';

/** Stored values that belong to the device, not to its user, and so survive a sign-out. */
const DEVICE_KEYS = [
  StorageKeyEnum.OPERATOR_COUNTRY,
  StorageKeyEnum.USER_LOCALE,
  StorageKeyEnum.PUSH_NOTIFICATIONS_PERMISSION_STATUS,
  StorageKeyEnum.BACKEND_CONFIG,
  // A payment may take longer than its user stays signed in, and nobody is to pay twice.
  StorageKeyEnum.TRANSFERS_UNDER_WAY,
  StorageKeyEnum.PURCHASES_UNDER_WAY,
  ...DEV_SERVER_KEYS,
];

/** What survives a guest's charging: they aren't asked for the terms again on this device. */
const GUEST_KEYS = [...DEVICE_KEYS, StorageKeyEnum.TERMS_ACCEPTED, StorageKeyEnum.LEGACY_AUTH_TOKEN_MIGRATED];

const leaveBackend = () => {
  try {
    getSocket()?.leavePrivateChannel();
  } catch {
    // The user hadn't joined their channel.
  }
  getMobileSDK().removeToken();
};

const setToken = (token: AuthToken): void => {
  getMobileSDK().setToken(token);
  AuthStorage.setAuthToken(token);
};

/** Whether a guest has left whose last screen may still show what is in the store. */
let hasGuestLeft = false;

const forgetGuest = (dispatch: AppDispatch): void => {
  hasGuestLeft = false;
  userStay.endGuest();
  dispatch(guestStateReset());
  dispatch(forgetGuestAnswers({ keepsShown: false }));
};

export const AuthenticationService = {
  setToken,
  getAuthToken: AuthStorage.getAuthToken,
  getProvider: AuthStorage.getProvider,
  getIsAdHoc: AuthStorage.getIsAdHoc,

  /** Takes over a token. The caller sets `isAuthenticated` later, once the app has all it needs. */
  setAuthenticated(token: AuthToken, dispatch: AppDispatch, provider: string | null): void {
    setToken(token);
    if (hasGuestLeft || AuthStorage.getIsAdHoc()) forgetGuest(dispatch);
    // Clears the notice of an earlier session's end, so that the end of this one is noticed too.
    dispatch(resetUserUnAuth());
    dispatch(setProvider(provider));
    if (provider) AuthStorage.set(StorageKeyEnum.PROVIDER, provider);
  },

  /** Remembers the present token, a guest's or none. The returned thunk goes back to it when a sign-in has failed. */
  wayBack: (): AppThunk => {
    const guestToken = AuthStorage.getIsAdHoc() ? AuthStorage.getAuthToken() : null;
    return (dispatch) => {
      userStay.end();
      getMobileSDK().removeToken();
      AuthStorage.deleteAuthToken();
      AuthStorage.delete(StorageKeyEnum.PROVIDER);
      dispatch(setProvider(null));
      if (guestToken) {
        setToken(guestToken);
        AuthStorage.setIsAdHoc(true);
      }
      dispatch(forgetAnswers());
    };
  },

  /** After a sign-out, a deleted account or a refused session: nothing of the user stays. */
  resetAppState: (): AppThunk => (dispatch) => {
    userStay.end();
    leaveBackend();
    getSocket()?.leaveDynamicChannels(DynamicChannels.BleInstaller);
    resetPushNotificationProviderFields();
    // Cleared first, as slices take their initial state from the storage.
    AuthStorage.clearAllExcept(DEVICE_KEYS);
    dispatch(appStateReset());
    dispatch(forgetAnswers());
  },

  /** Ends a guest's charging. */
  resetAdHocState: (): AppThunk => (dispatch) => {
    userStay.endGuest();
    leaveBackend();
    dispatch(setIsAdHoc(false));
    AuthStorage.clearAllExcept(GUEST_KEYS);
    dispatch(forgetGuestAnswers({ keepsShown: true }));
    hasGuestLeft = true;
  },
};

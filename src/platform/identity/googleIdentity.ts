import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { Platform } from 'react-native';

import { type GoogleIdentity, IdentityError } from './types';

export const googleIdentity: GoogleIdentity = {
  configure(clientId) {
    GoogleSignin.configure({
      webClientId: clientId,
      iosClientId: Platform.OS === 'ios' ? clientId : '',
      googleServicePlistPath: 'GoogleService-Info-Staging',
      offlineAccess: true,
      forceCodeForRefreshToken: false,
      openIdRealm: '',
      profileImageSize: 120,
    });
  },

  async signIn() {
    await GoogleSignin.hasPlayServices();
    const { type } = await GoogleSignin.signIn();
    if (type === 'cancelled') throw new IdentityError('Google sign-in cancelled', 'SIGN_IN_CANCELLED');
    const { accessToken } = await GoogleSignin.getTokens();
    return accessToken;
  },

  /** Google's sheet covers the app, so the user can't leave a sign-in that still waits. */
  giveUp() {},

  async signOut() {
    await GoogleSignin.signOut();
  },
};

import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication';

import type { AppleIdentity } from './types';

export const appleIdentity: AppleIdentity = {
  async signIn() {
    const { user, authorizationCode } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL],
    });
    const state = await getCredentialStateAsync(user);
    return state === AppleAuthenticationCredentialState.AUTHORIZED ? authorizationCode : null;
  },
};

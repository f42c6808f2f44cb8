import Auth0, { WebAuthError, WebAuthErrorCodes } from 'react-native-auth0';

import { AUTH0_USER_CANCELLED_ERROR, type Auth0Identity, IdentityError } from './types';

export const auth0Identity: Auth0Identity = {
  async signIn(tenant) {
    try {
      return await new Auth0(tenant).webAuth.authorize(
        { scope: 'openid profile email', additionalParameters: { prompt: 'login' } },
        { ephemeralSession: true, useLegacyCallbackUrl: true },
      );
    } catch (error) {
      if (error instanceof WebAuthError && error.type === WebAuthErrorCodes.USER_CANCELLED) {
        throw new IdentityError(error.message, AUTH0_USER_CANCELLED_ERROR);
      }
      throw error;
    }
  },
};

import Auth0, { WebAuthError, WebAuthErrorCodes } from 'react-native-auth0';

import { keyValueStore } from '../key_value_store/KeyValueStore';
import { AUTH0_USER_CANCELLED_ERROR, type Auth0Identity, type Auth0Tenant, IdentityError } from './types';

/** Holds whose page is open. */
const UNDER_WAY = 'auth0.under_way';

/**
 * Android may end the app behind the page, and keeps for its next run what came of it. Only who was there before is
 * asked for: without anything to tell, the answer takes seconds.
 */
const takeUp = async (webAuth: Auth0['webAuth'], { clientId }: Auth0Tenant): Promise<object | null> =>
  keyValueStore.read(UNDER_WAY) === clientId ? webAuth.resumeSession().catch(() => null) : null;

const remember = ({ clientId }: Auth0Tenant): void => {
  try {
    keyValueStore.write(UNDER_WAY, clientId);
  } catch {
    // A full device can still sign in.
  }
};

export const auth0Identity: Auth0Identity = {
  async signIn(tenant) {
    const { webAuth } = new Auth0(tenant);
    try {
      const found = await takeUp(webAuth, tenant);
      if (found) return found;
      remember(tenant);
      return await webAuth.authorize(
        { scope: 'openid profile email', additionalParameters: { prompt: 'login' } },
        { ephemeralSession: true, useLegacyCallbackUrl: true },
      );
    } catch (error) {
      if (error instanceof WebAuthError && error.type === WebAuthErrorCodes.USER_CANCELLED) {
        throw new IdentityError(error.message, AUTH0_USER_CANCELLED_ERROR);
      }
      throw error;
    } finally {
      keyValueStore.remove(UNDER_WAY);
    }
  },
};

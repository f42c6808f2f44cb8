import Auth0, { WebAuthError, WebAuthErrorCodes } from 'react-native-auth0';

import { keyValueStore } from '../key_value_store/KeyValueStore';
import { AUTH0_USER_CANCELLED_ERROR, type Auth0Identity, type Auth0Tenant, IdentityError } from './types';

/** Names the tenant whose page is open. Goes with all that is kept of a user. */
const UNDER_WAY = 'auth0.under_way';
/** Android may have ended the app behind the page, and keeps for this run what came of that sign-in. */
let mayHoldAnswer = keyValueStore.read(UNDER_WAY) !== undefined;

/** Without an answer to tell, the library takes seconds to say so. */
const takeUp = async (webAuth: Auth0['webAuth'], { clientId }: Auth0Tenant): Promise<object | null> => {
  if (!mayHoldAnswer) return null;
  const answer = await webAuth.resumeSession().catch(() => null);
  // The answer for a driver who has signed in another way, and out again, must not sign in the next one.
  return keyValueStore.read(UNDER_WAY) === clientId ? answer : null;
};

const remember = ({ clientId }: Auth0Tenant): void => {
  mayHoldAnswer = true;
  try {
    keyValueStore.write(UNDER_WAY, clientId);
  } catch {
    // A sign-in works also on a full device.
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
      mayHoldAnswer = false;
      keyValueStore.remove(UNDER_WAY);
    }
  },
};

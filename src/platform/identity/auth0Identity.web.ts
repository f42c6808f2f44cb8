import { authorizeInPopup, POPUP_CLOSED } from './browser/authorizeInPopup';
import { AUTH0_USER_CANCELLED_ERROR, type Auth0Identity, IdentityError } from './types';

export const auth0Identity: Auth0Identity = {
  async signIn({ domain, clientId }) {
    // A server on this machine is named with its scheme: it has no certificate.
    const page = new URL('/authorize', /^https?:/.test(domain) ? domain : `https://${domain}`);
    try {
      const answer = await authorizeInPopup(page, {
        client_id: clientId,
        response_type: 'token id_token',
        scope: 'openid profile email',
        prompt: 'login',
        nonce: crypto.randomUUID(),
      });
      return {
        accessToken: answer.get('access_token'),
        idToken: answer.get('id_token'),
        tokenType: answer.get('token_type'),
        scope: answer.get('scope'),
        expiresAt: Math.floor(Date.now() / 1000) + Number(answer.get('expires_in')),
      };
    } catch (error) {
      if (error instanceof IdentityError && error.code === POPUP_CLOSED) {
        throw new IdentityError(error.message, AUTH0_USER_CANCELLED_ERROR);
      }
      throw error;
    }
  },
};

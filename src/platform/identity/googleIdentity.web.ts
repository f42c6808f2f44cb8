import { authorizeInPopup, closePopup } from './browser/authorizeInPopup';
import type { GoogleIdentity } from './types';

let clientId: string | undefined;

export const googleIdentity: GoogleIdentity = {
  configure(id) {
    clientId = id;
  },

  /** Without a client id at Google, as on a developer's machine, the server of this page plays Google. */
  async signIn() {
    const page = clientId ? 'https://accounts.google.com/o/oauth2/v2/auth' : `${location.origin}/authorize`;
    const answer = await authorizeInPopup(new URL(page), {
      client_id: clientId ?? 'google',
      response_type: 'token',
      scope: 'openid profile email',
      // Else Google signs in whoever was here last, without asking.
      prompt: 'select_account',
    });
    return answer.get('access_token') ?? '';
  },

  giveUp: closePopup,

  /** The browser holds no session with Google that could be closed. */
  signOut: () => Promise.resolve(),
};

import brand from '@brand/app.json';

import { phone } from '../harness/phone';

const CREDENTIALS = { idToken: 'id', accessToken: 'access', tokenType: 'Bearer', expiresAt: 0 };

export const auth0 = {
  /** Android ends the app behind the sign-in page: the call gets no answer, and the result waits for the next run. */
  endsApp: false,
};

let waiting: object | null = null;
phone.fakeModule('A0Auth0', {
  getBundleIdentifier: async () => brand.id,
  webAuth: () => {
    if (!auth0.endsApp) return Promise.resolve(CREDENTIALS);
    waiting = { ...CREDENTIALS, idToken: 'id from before' };
    return new Promise(() => undefined);
  },
  resumeWebAuthSession: async () => {
    const found = waiting;
    waiting = null;
    return found;
  },
});

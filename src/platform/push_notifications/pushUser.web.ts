import type { PushUser } from './types';

/** The app sends browsers no push messages. */
export const pushUser: PushUser = { logIn: () => {}, logOut: () => {}, addEmail: () => {} };

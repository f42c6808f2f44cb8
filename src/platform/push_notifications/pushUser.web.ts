import type { PushUser } from './types';

/** Browsers get no push messages. */
export const pushUser: PushUser = { logIn: () => {}, logOut: () => {}, addEmail: () => {} };

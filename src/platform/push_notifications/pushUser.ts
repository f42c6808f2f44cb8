import { OneSignal } from 'react-native-onesignal';

import { initialised } from './pushClient';
import type { PushUser } from './types';

/** Whoever signs in before the push service is there is made known to it then. */
export const pushUser: PushUser = {
  logIn: (userId) => void initialised.then(() => OneSignal.login(userId)),
  logOut: () => void initialised.then(() => OneSignal.logout()),
  addEmail: (email) => void initialised.then(() => OneSignal.User.addEmail(email)),
};

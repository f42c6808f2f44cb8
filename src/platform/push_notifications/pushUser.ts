import { OneSignal } from 'react-native-onesignal';

import { initialised } from './pushClient';
import type { PushUser } from './types';

/** A user who signs in before the push service is ready is made known to it later. */
export const pushUser: PushUser = {
  logIn: (userId) => void initialised.then(() => OneSignal.login(userId)),
  logOut: () => void initialised.then(() => OneSignal.logout()),
  addEmail: (email) => void initialised.then(() => OneSignal.User.addEmail(email)),
};

import { OneSignal } from 'react-native-onesignal';

import type { PushUser } from './types';

export const pushUser: PushUser = {
  logIn: (userId) => OneSignal.login(userId),
  logOut: () => OneSignal.logout(),
  addEmail: (email) => OneSignal.User.addEmail(email),
};

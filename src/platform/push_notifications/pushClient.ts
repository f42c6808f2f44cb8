import { LogLevel, type NotificationClickEvent, OneSignal } from 'react-native-onesignal';

import type { PushClient } from './types';

let tellInitialised: () => void;
/** Whatever is asked of Android's client before this crashes the app. */
export const initialised = new Promise<void>((resolve) => {
  tellInitialised = resolve;
});

export const pushClient: PushClient = {
  initialize: (appId, writesLogs) => {
    OneSignal.initialize(appId);
    if (writesLogs) OneSignal.Debug.setLogLevel(LogLevel.Verbose);
    OneSignal.Location.setShared(false);
    tellInitialised();
  },
  getSubscriptionId: () => OneSignal.User.pushSubscription.getIdAsync(),
  hasPermission: () => OneSignal.Notifications.getPermissionAsync(),
  requestPermission: () => initialised.then(() => OneSignal.Notifications.requestPermission(true)),
  addTrigger: (key, value) => void initialised.then(() => OneSignal.InAppMessages.addTrigger(key, value)),
  onSubscriptionChange: (listener) =>
    OneSignal.User.pushSubscription.addEventListener('change', ({ current, previous }) => listener(current, previous)),
  onPermissionChange: (listener) => OneSignal.Notifications.addEventListener('permissionChange', listener),
  onTap: (listener) =>
    OneSignal.Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
      listener(notification.additionalData),
    ),
};

import { pushClient } from '@/platform/push_notifications/pushClient';

import { PermissionStatus, PushNotificationsStorage } from './PushNotificationsStorage';

let question: Promise<void> | undefined;

const ask = async (): Promise<void> => {
  const isGranted = await pushClient.requestPermission();
  PushNotificationsStorage.setPermissionStatus(isGranted ? PermissionStatus.Authorized : PermissionStatus.Denied);
};

/** Asks the user to let messages through: once for as long as the app is installed, whichever screen comes first. */
export const requestPermission = async (): Promise<void> => {
  if (PushNotificationsStorage.getPermissionStatus()) return;
  question ??= ask().finally(() => {
    question = undefined;
  });
  await question;
};

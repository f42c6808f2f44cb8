import { Storage, storedNumber } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';

/** Whether the user lets messages through, as they answered the app's one question. */
export enum PermissionStatus {
  NotDetermined,
  Denied,
  Authorized,
}

const KEY = StorageKeyEnum.PUSH_NOTIFICATIONS_PERMISSION_STATUS;

export const PushNotificationsStorage = {
  ...Storage,
  getPermissionStatus: (): PermissionStatus | null => storedNumber(KEY),
  setPermissionStatus: (status: PermissionStatus): void => Storage.set(KEY, status),
};

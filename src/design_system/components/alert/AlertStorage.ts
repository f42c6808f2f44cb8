import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';

const dismissedAlerts = (): Record<string, unknown> => {
  const stored = Storage.getKey(StorageKeyEnum.DISMISSED_ALERTS);
  return typeof stored === 'object' ? { ...stored } : {};
};

/** The store, with its record of the alerts that were closed on this device for good. */
export const AlertStorage = {
  ...Storage,

  isAlertDismissed(id: string): boolean {
    return dismissedAlerts()[id] === true;
  },

  dismissAlert(id: string): void {
    Storage.set(StorageKeyEnum.DISMISSED_ALERTS, { ...dismissedAlerts(), [id]: true });
  },
};

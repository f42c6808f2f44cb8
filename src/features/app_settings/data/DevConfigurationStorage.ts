import { Storage, storedText } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';

/** What a tester has set in place of the build's own values. */
export const DevConfigurationStorage = {
  ...Storage,
  getInternalAppVersion: (): string | null => storedText(StorageKeyEnum.INTERNAL_APP_VERSION),
  setInternalAppVersion: (version: string): void => Storage.set(StorageKeyEnum.INTERNAL_APP_VERSION, version),
  clearInternalAppVersion: (): void => Storage.delete(StorageKeyEnum.INTERNAL_APP_VERSION),
};

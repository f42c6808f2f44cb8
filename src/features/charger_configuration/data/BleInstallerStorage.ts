import { Storage, storedFlag } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';

/** Whether this phone belongs to somebody who installs chargers; a sign-out switches it off for the next start. */
export const BleInstallerStorage = {
  ...Storage,
  getBLEInstallerEnabled: (): boolean => storedFlag(StorageKeyEnum.BLE_INSTALLER_ENABLED),
  setBLEInstallerEnabled: (isEnabled: boolean): void =>
    Storage.set(StorageKeyEnum.BLE_INSTALLER_ENABLED, isEnabled ? 1 : 0),
};

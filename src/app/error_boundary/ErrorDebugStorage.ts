/*
 * Reads, writes and deletes one stored flag: useErrorDebugMode toggles it, and DebugErrorTrigger
 * reads it as it draws.
 */
import { Storage, storedFlag } from '../storage/Storage';
import { StorageKeyEnum } from '../storage/StorageKeyEnum';

export const ErrorDebugStorage = {
  getErrorDebugMode: (): boolean => storedFlag(StorageKeyEnum.ERROR_DEBUG_MODE),
  setErrorDebugMode: (isEnabled: boolean): void => Storage.set(StorageKeyEnum.ERROR_DEBUG_MODE, isEnabled),
  deleteErrorDebugMode: (): void => Storage.delete(StorageKeyEnum.ERROR_DEBUG_MODE),
};

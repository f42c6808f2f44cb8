import { storedToken } from '@/app/backend/storedToken';
import { Storage, storedFlag, storedText } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { AuthToken } from '@/backend_client';

/** The parts of the sign-in that are kept on the device. */
export const AuthStorage = {
  ...Storage,

  getAuthToken: storedToken,
  setAuthToken: (token: AuthToken): void => Storage.set(StorageKeyEnum.AUTH_TOKEN, token),
  deleteAuthToken: (): void => Storage.delete(StorageKeyEnum.AUTH_TOKEN),

  getProvider: (): string | null => storedText(StorageKeyEnum.PROVIDER),

  getIsAdHoc: (): boolean => storedFlag(StorageKeyEnum.IS_AD_HOC),
  setIsAdHoc: (isAdHoc: boolean): void => Storage.set(StorageKeyEnum.IS_AD_HOC, isAdHoc),
};

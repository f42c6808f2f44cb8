import { Storage, storedFlag, storedText } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { AuthToken } from '@/backend_client';

const isAuthToken = (value: unknown): value is AuthToken =>
  typeof value === 'object' && value !== null && 'accessToken' in value && typeof value.accessToken === 'string';

/** What of the sign-in outlives the app's run. */
export const AuthStorage = {
  ...Storage,

  getAuthToken: (): AuthToken | null => {
    const token = Storage.getKey(StorageKeyEnum.AUTH_TOKEN);
    return isAuthToken(token) ? token : null;
  },
  setAuthToken: (token: AuthToken): void => Storage.set(StorageKeyEnum.AUTH_TOKEN, token),
  deleteAuthToken: (): void => Storage.delete(StorageKeyEnum.AUTH_TOKEN),

  getProvider: (): string | null => storedText(StorageKeyEnum.PROVIDER),

  getIsAdHoc: (): boolean => storedFlag(StorageKeyEnum.IS_AD_HOC),
  setIsAdHoc: (isAdHoc: boolean): void => Storage.set(StorageKeyEnum.IS_AD_HOC, isAdHoc),
};

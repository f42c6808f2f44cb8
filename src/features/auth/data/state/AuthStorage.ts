import { isRecord } from '@/app/cache/isRecord';
import { Storage, storedFlag, storedText } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { AuthToken } from '@/backend_client';

const isFilled = (value: unknown): boolean => typeof value === 'string' && value !== '';

/** An incomplete record is none: it could never be refreshed. */
const isAuthToken = (value: unknown): value is AuthToken =>
  isRecord(value) && isFilled(value.accessToken) && isFilled(value.refreshToken) && typeof value.expiresAt === 'number';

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

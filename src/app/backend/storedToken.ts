import type { AuthToken } from '@/backend_client';

import { isRecord } from '../cache/isRecord';
import { Storage } from '../storage/Storage';
import { StorageKeyEnum } from '../storage/StorageKeyEnum';

const isFilled = (value: unknown): boolean => typeof value === 'string' && value !== '';

/** An incomplete token counts as none: it could never be refreshed. */
const isAuthToken = (value: unknown): value is AuthToken =>
  isRecord(value) && isFilled(value.accessToken) && isFilled(value.refreshToken) && typeof value.expiresAt === 'number';

/** The token of the user or guest on this device. */
export const storedToken = (): AuthToken | null => {
  const token = Storage.getKey(StorageKeyEnum.AUTH_TOKEN);
  return isAuthToken(token) ? token : null;
};

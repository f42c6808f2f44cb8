import { Storage, storedRecord } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { Profile } from '@/backend_client';

import type { Purchase } from './purchase';

const KEY = StorageKeyEnum.PURCHASES_UNDER_WAY;

/**
 * Purchases whose end is open, by their user. They stay on the phone when that user leaves it, who isn't to pay twice
 * after their return, and tell the next one nothing.
 */
export const leftPurchases = {
  read: (user: Profile['id']): unknown => storedRecord(KEY)?.[user],
  keep: (user: Profile['id'], purchase: Purchase): void => Storage.set(KEY, { ...storedRecord(KEY), [user]: purchase }),
  forget: (user: Profile['id']): void => {
    const { [user]: forgotten, ...others } = storedRecord(KEY) ?? {};
    if (forgotten !== undefined) Storage.set(KEY, others);
  },
};

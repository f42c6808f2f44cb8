import { Storage, storedRecord } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { Profile } from '@/backend_client';

import type { Purchase } from './purchase';

const KEY = StorageKeyEnum.PURCHASES_UNDER_WAY;

/**
 * Open purchases, by user. They stay on the phone after a sign-out, so that the user doesn't pay twice after coming
 * back; the next user learns nothing from them.
 */
export const leftPurchases = {
  read: (user: Profile['id']): unknown => storedRecord(KEY)?.[user],
  keep: (user: Profile['id'], purchase: Purchase): void => Storage.set(KEY, { ...storedRecord(KEY), [user]: purchase }),
  forget: (user: Profile['id']): void => {
    const { [user]: forgotten, ...others } = storedRecord(KEY) ?? {};
    if (forgotten !== undefined) Storage.set(KEY, others);
  },
};

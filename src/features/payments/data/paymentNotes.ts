import { isRecord } from '@/app/cache/isRecord';
import { Storage, storedRecord } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';

const KEY = StorageKeyEnum.PAYMENTS_UNDER_WAY;

/**
 * Notes on what the user has done to pay, kept on the phone until the app knows the outcome, or the user signs out.
 * Each is named after its subject, such as "confirmation/12".
 */
export const paymentNotes = {
  read: (name: string, maxAgeMs = Infinity): unknown => {
    const kept = storedRecord(KEY)?.[name];
    return isRecord(kept) && Date.now() - Number(kept.at) < maxAgeMs ? kept.note : undefined;
  },
  keep: (name: string, note: string | number | object): void =>
    Storage.set(KEY, { ...storedRecord(KEY), [name]: { note, at: Date.now() } }),
  forget: (name: string): void => {
    const { [name]: forgotten, ...others } = storedRecord(KEY) ?? {};
    if (forgotten !== undefined) Storage.set(KEY, others);
  },
};

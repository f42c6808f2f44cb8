import { isRecord } from '@/app/cache/isRecord';
import { Storage, storedRecord } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';

const KEY = StorageKeyEnum.PAYMENTS_UNDER_WAY;

/**
 * What the user has done to pay, until the app knows what came of it. It outlasts the app's run, and goes with the user.
 * Each note is named by what it is about, "confirmation/12".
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

import { isRecord } from '@/app/cache/isRecord';
import { Storage, storedRecord } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';

const notesUnder = (key: StorageKeyEnum) => ({
  read: (name: string, maxAgeMs = Infinity): unknown => {
    const kept = storedRecord(key)?.[name];
    return isRecord(kept) && Date.now() - Number(kept.at) < maxAgeMs ? kept.note : undefined;
  },
  keep: (name: string, note: string | number | object): void =>
    Storage.set(key, { ...storedRecord(key), [name]: { note, at: Date.now() } }),
  forget: (name: string): void => {
    const { [name]: forgotten, ...others } = storedRecord(key) ?? {};
    if (forgotten !== undefined) Storage.set(key, others);
  },
});

/**
 * Notes on what the user has done to pay, kept on the phone until the app knows the outcome, or the user signs out.
 * Each is named after its subject, such as "confirmation/12".
 */
export const paymentNotes = notesUnder(StorageKeyEnum.PAYMENTS_UNDER_WAY);

/** Notes that stay on the phone after a sign-out. The name of each begins with the id of its user. */
export const leftNotes = notesUnder(StorageKeyEnum.PURCHASES_UNDER_WAY);

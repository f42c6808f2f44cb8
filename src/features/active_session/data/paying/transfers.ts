import { isRecord } from '@/app/cache/isRecord';
import { Storage, storedRecord } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { toMark } from '@/app/storage/toMark';
import type { SessionId } from '@/backend_client';

const KEY = StorageKeyEnum.TRANSFERS_UNDER_WAY;

/** Banks take up to two weeks. After that a missing transfer is owed again, and may keep the user from charging. */
const LONGEST_MS = 14 * 24 * 3_600_000;

const underWay = (): [string, Record<string, unknown>][] =>
  Object.entries(storedRecord(KEY) ?? {}).flatMap(([id, note]) =>
    isRecord(note) && Date.now() - Number(note.at) < LONGEST_MS ? [[id, note]] : [],
  );

/**
 * Ordered transfers, by session. They stay on the phone after a sign-out, so that the same user isn't asked to pay
 * again; the next one can't read them. `payment` is what the session's record says of its payment.
 */
export const transfers = {
  keep: (id: SessionId, payment: string): void =>
    Storage.set(KEY, { ...Object.fromEntries(underWay()), [id]: { mark: toMark(payment), at: Date.now() } }),
  /** Whether the transfer is under way: true until the session's record says something new of its payment. */
  isUnderWay: (id: SessionId, payment: string): boolean =>
    underWay().some(([noted, { mark }]) => noted === String(id) && mark === toMark(payment)),
  forget: (id: SessionId): void => {
    const { [String(id)]: forgotten, ...others } = Object.fromEntries(underWay());
    if (forgotten) Storage.set(KEY, others);
  },
};

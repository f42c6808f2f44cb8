import { isRecord } from '@/app/cache/isRecord';
import { Storage, storedRecord } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { toMark } from '@/app/storage/toMark';
import type { SessionId } from '@/backend_client';

const KEY = StorageKeyEnum.TRANSFERS_UNDER_WAY;

/** Banks take up to two weeks. What hasn't come by then is owed again, and may keep its user from charging. */
const LONGEST_MS = 14 * 24 * 3_600_000;

const underWay = (): [string, Record<string, unknown>][] =>
  Object.entries(storedRecord(KEY) ?? {}).flatMap(([id, note]) =>
    isRecord(note) && Date.now() - Number(note.at) < LONGEST_MS ? [[id, note]] : [],
  );

/**
 * Transfers that were ordered, by their session. They stay on the phone when their user leaves it, so that the same user
 * isn't asked to pay again, and tell the next one nothing. `payment` is what the session's record says of its payment.
 */
export const transfers = {
  keep: (id: SessionId, payment: string): void =>
    Storage.set(KEY, { ...Object.fromEntries(underWay()), [id]: { mark: toMark(payment), at: Date.now() } }),
  /** Until the record has news. */
  isUnderWay: (id: SessionId, payment: string): boolean =>
    underWay().some(([noted, { mark }]) => noted === String(id) && mark === toMark(payment)),
  forget: (id: SessionId): void => {
    const { [String(id)]: forgotten, ...others } = Object.fromEntries(underWay());
    if (forgotten) Storage.set(KEY, others);
  },
};

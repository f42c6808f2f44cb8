import { Storage, storedNumber } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';

const KEY = StorageKeyEnum.START_UNDER_WAY;
/** After this time, a start has either taken effect or never will. */
export const LONGEST_START = 60_000;

/** Notes on the phone that a start has no answer yet: the car may charge even if the app is closed meanwhile. */
export const startUnderWay = {
  note: (): void => Storage.set(KEY, Date.now()),
  forget: (): void => Storage.delete(KEY),
  isNoted: (): boolean => Date.now() - (storedNumber(KEY) ?? 0) < LONGEST_START,
};

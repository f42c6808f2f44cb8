import { Storage, storedNumber } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';

const KEY = StorageKeyEnum.START_UNDER_WAY;
/** After that, a start that was under way has taken effect or never will. */
export const LONGEST_START = 60_000;

/** A start of which the app hasn't heard the end. It may be closed meanwhile, and the car charge all the same. */
export const startUnderWay = {
  note: (): void => Storage.set(KEY, Date.now()),
  forget: (): void => Storage.delete(KEY),
  isNoted: (): boolean => Date.now() - (storedNumber(KEY) ?? 0) < LONGEST_START,
};

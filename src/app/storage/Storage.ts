import { keyValueStore } from '@/platform/key_value_store/KeyValueStore';

import { isRecord } from '../cache/isRecord';
import type { StorageKeyEnum } from './StorageKeyEnum';

type Stored = string | number | boolean | object;

/** Values are kept as JSON, so that 0, false and objects come back as what they were. */
export const Storage = {
  outlastsRun: keyValueStore.outlastsRun,

  /** Null when the key is absent or what lies there can't be read; the caller checks the value's shape. */
  getKey(key: StorageKeyEnum): unknown {
    try {
      return JSON.parse(keyValueStore.read(key) ?? 'null') as unknown;
    } catch {
      return null;
    }
  },

  set(key: StorageKeyEnum, value: Stored): void {
    try {
      keyValueStore.write(key, JSON.stringify(value));
    } catch {
      // A full device keeps nothing more. The app goes on with what it holds, until its next start.
    }
  },

  delete(key: StorageKeyEnum): void {
    keyValueStore.remove(key);
  },

  clearAllKeys(): void {
    keyValueStore.keys().forEach((key) => keyValueStore.remove(key));
  },

  clearAllExcept(spared: readonly StorageKeyEnum[]): void {
    const isSpared = new Set<string>(spared);
    keyValueStore
      .keys()
      .filter((key) => !isSpared.has(key))
      .forEach((key) => keyValueStore.remove(key));
  },
};

/** A stored value counts only when it is of the kind that its reader expects; else it is absent. */
export const storedText = (key: StorageKeyEnum): string | null => {
  const value = Storage.getKey(key);
  return typeof value === 'string' ? value : null;
};

export const storedNumber = (key: StorageKeyEnum): number | null => {
  const value = Storage.getKey(key);
  return typeof value === 'number' ? value : null;
};

export const storedRecord = (key: StorageKeyEnum): Readonly<Record<string, unknown>> | null => {
  const value = Storage.getKey(key);
  return isRecord(value) && !Array.isArray(value) ? value : null;
};

/** Flags are kept as true and false or as 1 and 0. */
export const storedFlag = (key: StorageKeyEnum): boolean => {
  const value = Storage.getKey(key);
  return value === true || value === 1;
};

import * as Crypto from 'expo-crypto';
import { createMMKV } from 'react-native-mmkv';

import { secureEntries } from '../secure_store/secureEntries';
import { memoryStore } from './memoryStore';
import type { KeyValueStore } from './types';

const KEY_NAME = 'key_value_store.key';

/** 32 characters, the length that AES-256 takes; made once on each device and kept in its Keychain or Keystore. */
const newKey = (): string => {
  const made = Array.from(Crypto.getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  secureEntries.write(KEY_NAME, made);
  return made;
};

/** Where the key can't be kept, nothing is written. Data that lies on the device stays for a start that can read it. */
const open = (): KeyValueStore => {
  try {
    const kept = secureEntries.read(KEY_NAME);
    const store = createMMKV({ id: 'app', encryptionKey: kept || newKey(), encryptionType: 'AES-256' });
    if (!kept) store.clearAll();
    return {
      outlastsRun: true,
      read: (key) => store.getString(key),
      write: (key, text) => store.set(key, text),
      remove: (key) => void store.remove(key),
      keys: () => store.getAllKeys(),
      onChangeElsewhere: () => {},
    };
  } catch {
    return memoryStore();
  }
};

export const keyValueStore = open();

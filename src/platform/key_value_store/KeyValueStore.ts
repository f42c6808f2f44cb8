import * as Crypto from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';

import { memoryStore } from './memoryStore';
import type { KeyValueStore } from './types';

const KEY_NAME = 'key_value_store.key';

/** An entry that can't be decrypted, as after a restored backup, is as good as none. */
const keptKey = (): string | null => {
  try {
    return SecureStore.getItem(KEY_NAME);
  } catch {
    return null;
  }
};

/** 32 characters, the length that AES-256 takes; made once on each device and kept in its Keychain or Keystore. */
const newKey = (): string => {
  const made = Array.from(Crypto.getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  SecureStore.setItem(KEY_NAME, made, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY });
  return made;
};

/** Where no key can be kept, nothing is written, and what lies on the device stays for a start that can read it. */
const open = (): KeyValueStore => {
  try {
    const kept = keptKey();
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

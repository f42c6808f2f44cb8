import * as Crypto from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';

import type { KeyValueStore } from './types';

const KEY_NAME = 'key_value_store.key';

/** 32 characters, the length that AES-256 takes; made once on each device and kept in its Keychain or Keystore. */
const encryptionKey = (): string => {
  const kept = SecureStore.getItem(KEY_NAME);
  if (kept) return kept;
  const made = Array.from(Crypto.getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  SecureStore.setItem(KEY_NAME, made, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY });
  return made;
};

const store = createMMKV({ id: 'app', encryptionKey: encryptionKey(), encryptionType: 'AES-256' });

export const keyValueStore: KeyValueStore = {
  read: (key) => store.getString(key),
  write: (key, text) => store.set(key, text),
  remove: (key) => void store.remove(key),
  keys: () => store.getAllKeys(),
};

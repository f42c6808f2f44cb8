import * as SecureStore from 'expo-secure-store';

const LASTS_HERE = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** What is kept on this device alone, in its Keychain or Keystore. */
export const secureEntries = {
  /** An entry that can't be decrypted, as after a restored backup, counts as missing. */
  read(name: string): string | null {
    try {
      return SecureStore.getItem(name);
    } catch {
      return null;
    }
  },
  /** Throws where nothing can be kept, as before the device was first unlocked. */
  write: (name: string, text: string): void => SecureStore.setItem(name, text, LASTS_HERE),
};

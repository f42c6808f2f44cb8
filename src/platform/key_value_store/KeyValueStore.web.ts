import { memoryStore } from './memoryStore';
import type { KeyValueStore } from './types';

const PREFIX = 'app:';

/** A browser may block storage, and Node has none. */
const open = (): KeyValueStore => {
  try {
    const { localStorage } = globalThis.window;
    // This only reads: a full storage can't be written to, but still knows who is signed in.
    localStorage.getItem(PREFIX);
    return {
      outlastsRun: true,
      read: (key) => localStorage.getItem(PREFIX + key) ?? undefined,
      write: (key, text) => localStorage.setItem(PREFIX + key, text),
      remove: (key) => localStorage.removeItem(PREFIX + key),
      keys: () =>
        Object.keys(localStorage)
          .filter((key) => key.startsWith(PREFIX))
          .map((key) => key.slice(PREFIX.length)),
      onChangeElsewhere: (listener) =>
        globalThis.window.addEventListener('storage', ({ key }) => {
          if (key?.startsWith(PREFIX)) listener(key.slice(PREFIX.length));
        }),
    };
  } catch {
    return memoryStore();
  }
};

export const keyValueStore = open();

import type { KeyValueStore } from './types';

const PREFIX = 'app:';

/** A browser that blocks storage, and Node, forget everything with the page or process. */
const memory = (): Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> & { keys(): string[] } => {
  const texts = new Map<string, string>();
  return {
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, text) => void texts.set(key, text),
    removeItem: (key) => void texts.delete(key),
    keys: () => [...texts.keys()],
  };
};

const open = (): ReturnType<typeof memory> => {
  try {
    const { localStorage } = globalThis.window;
    localStorage.setItem(PREFIX, '');
    localStorage.removeItem(PREFIX);
    return {
      getItem: (key) => localStorage.getItem(key),
      setItem: (key, text) => localStorage.setItem(key, text),
      removeItem: (key) => localStorage.removeItem(key),
      keys: () => Object.keys(localStorage),
    };
  } catch {
    return memory();
  }
};

const store = open();

export const keyValueStore: KeyValueStore = {
  read: (key) => store.getItem(PREFIX + key) ?? undefined,
  write: (key, text) => store.setItem(PREFIX + key, text),
  remove: (key) => store.removeItem(PREFIX + key),
  keys: () =>
    store
      .keys()
      .filter((key) => key.startsWith(PREFIX))
      .map((key) => key.slice(PREFIX.length)),
};

import type { KeyValueStore } from './types';

/** For a device that lets the app keep nothing: all is forgotten with the page or process. */
export const memoryStore = (): KeyValueStore => {
  const texts = new Map<string, string>();
  return {
    outlastsRun: false,
    read: (key) => texts.get(key),
    write: (key, text) => void texts.set(key, text),
    remove: (key) => void texts.delete(key),
    keys: () => [...texts.keys()],
    onChangeElsewhere: () => {},
  };
};

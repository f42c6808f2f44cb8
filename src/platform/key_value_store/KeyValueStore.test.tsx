import type { KeyValueStore } from './types';

const broken = () => {
  throw new Error('Could not decrypt the value');
};

test.each([
  ['can’t decrypt its entry', jest.fn()],
  ['neither reads nor writes', jest.fn(broken)],
])('with a secure store that %s, the app starts with nothing stored', (_, setItem) => {
  jest.resetModules();
  jest.doMock('expo-secure-store', () => ({ getItem: broken, setItem }));
  jest.doMock('expo-crypto', () => ({ getRandomBytes: (length: number) => new Uint8Array(length) }));
  const { keyValueStore } = jest.requireActual<{ keyValueStore: KeyValueStore }>('./KeyValueStore');
  expect(keyValueStore.keys()).toEqual([]);
  keyValueStore.write('country', 'DE');
  expect(keyValueStore.read('country')).toBe('DE');
  expect(setItem).toHaveBeenCalledTimes(1);
});

/*
 * Loads the device description afresh for each case, on top of a mocked secure store, and checks
 * the id together with the number of writes.
 */
import type { DeviceDescription } from './types';

const broken = () => {
  throw new Error('The Keychain is locked');
};

test.each([
  ['keeps one', () => 'kept', jest.fn(), 'kept', 0],
  ['has none yet', () => null, jest.fn(), 'made', 1],
  ['can’t decrypt it', broken, jest.fn(), 'made', 1],
  ['neither reads nor writes', broken, jest.fn(broken), 'made', 1],
])('on an iPhone whose secure store %s, the app starts with an id', (_, getItem, setItem, id, writes) => {
  // The id is computed while the module loads; a cached module would carry over the previous
  // case's id.
  jest.resetModules();
  jest.doMock('expo-secure-store', () => ({ getItem, setItem }));
  jest.doMock('expo-crypto', () => ({ randomUUID: () => 'made' }));
  const { device } = jest.requireActual<{ device: DeviceDescription }>('./device');
  expect(device.id).toBe(id);
  expect(setItem).toHaveBeenCalledTimes(writes);
});

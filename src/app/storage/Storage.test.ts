import { keyValueStore } from '@/platform/key_value_store/KeyValueStore';

import { Storage, storedFlag, storedNumber, storedText } from './Storage';
import { StorageKeyEnum } from './StorageKeyEnum';

beforeEach(() => Storage.clearAllKeys());

test.each([['text'], [''], [0], [1.5], [false], [true], [{ a: [1, null] }], [[1, 2]]])(
  '%j comes back as it was',
  (value) => {
    Storage.set(StorageKeyEnum.MAP_FILTERS, value);
    expect(Storage.getKey(StorageKeyEnum.MAP_FILTERS)).toEqual(value);
  },
);

test('what is absent, broken or of another kind reads as absent', () => {
  expect(Storage.getKey(StorageKeyEnum.AUTH_TOKEN)).toBeNull();
  keyValueStore.write(StorageKeyEnum.AUTH_TOKEN, '{"accessToken":');
  expect(Storage.getKey(StorageKeyEnum.AUTH_TOKEN)).toBeNull();
  Storage.set(StorageKeyEnum.USER_LOCALE, 7);
  jest.spyOn(keyValueStore, 'read').mockImplementationOnce(() => {
    throw new Error('It can’t be decrypted');
  });
  expect(Storage.getKey(StorageKeyEnum.USER_LOCALE)).toBeNull();
  expect([storedText(StorageKeyEnum.USER_LOCALE), storedNumber(StorageKeyEnum.USER_LOCALE)]).toEqual([null, 7]);
  expect(storedFlag(StorageKeyEnum.USER_LOCALE)).toBe(false);
});

test('a wipe spares exactly what it names', () => {
  Storage.set(StorageKeyEnum.USER_LOCALE, 'de');
  Storage.set(StorageKeyEnum.AUTH_TOKEN, { accessToken: 'x' });
  Storage.clearAllExcept([StorageKeyEnum.USER_LOCALE]);
  expect([Storage.getKey(StorageKeyEnum.USER_LOCALE), Storage.getKey(StorageKeyEnum.AUTH_TOKEN)]).toEqual(['de', null]);
});

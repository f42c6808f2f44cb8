/*
 * Checks which permissions are asked for, that calls share an open dialog, and when a press leads
 * to the settings. `onAndroid` plays a phone of a given API level that refuses at most one
 * permission. The module remembers a refusal for good between calls, so the order of steps in the
 * last test matters.
 */
import { Linking, type Permission, PermissionsAndroid, type PermissionStatus, Platform } from 'react-native';

import { insistOnAndroidPermissions, requestAndroidPermissions } from './requestAndroidPermissions';

const LOCATION = 'android.permission.ACCESS_FINE_LOCATION';
const [SCAN, CONNECT, ADVERTISE] = ['SCAN', 'CONNECT', 'ADVERTISE'].map(
  (name) => `android.permission.BLUETOOTH_${name}`,
);

const onAndroid = (apiLevel: number, refused?: string, refusal: PermissionStatus = 'denied') => {
  jest.replaceProperty(Platform, 'OS', 'android');
  Object.defineProperty(Platform, 'Version', { value: apiLevel, configurable: true });
  const answerTo = (name: Permission): [string, PermissionStatus] => [name, name === refused ? refusal : 'granted'];
  return jest
    .spyOn(PermissionsAndroid, 'requestMultiple')
    .mockImplementation(async (names) => Object.fromEntries(names.map(answerTo)) as never);
};
afterEach(() => jest.restoreAllMocks());

// API 31 is where the Bluetooth permissions replace the location. One refusal among the three is
// enough for false.
test.each([
  [30, undefined, [LOCATION], true],
  [31, undefined, [SCAN, CONNECT, ADVERTISE], true],
  [31, ADVERTISE, [SCAN, CONNECT, ADVERTISE], false],
])('on Android API %i, with %s refused', async (apiLevel, refused, asked, areHeld) => {
  const request = onAndroid(apiLevel, refused);
  expect(await requestAndroidPermissions()).toBe(areHeld);
  expect(request.mock.calls).toEqual([[asked]]);
});

test('there is one dialog at a time, and whoever needs it waits for its answer', async () => {
  const request = onAndroid(31);
  // Both calls are made before the first is answered, so they share one request.
  expect(await Promise.all([requestAndroidPermissions(), requestAndroidPermissions()])).toEqual([true, true]);
  expect(request).toHaveBeenCalledTimes(1);
  // The answer has closed the first request, so this call asks again.
  await requestAndroidPermissions();
  expect(request).toHaveBeenCalledTimes(2);
});

test('once the permissions are refused for good, a press leads to the settings until they are granted', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const timesOpened = async () => {
    await insistOnAndroidPermissions();
    return openSettings.mock.calls.length;
  };
  onAndroid(31, SCAN);
  // A plain 'denied' can be asked again, so no press opens the settings.
  expect([await timesOpened(), await timesOpened()]).toEqual([0, 0]);
  onAndroid(31, SCAN, 'never_ask_again');
  // The first press only learns of the lasting refusal, as it looks at what was known before it
  // asked. The second opens the settings.
  expect([await timesOpened(), await timesOpened()]).toEqual([0, 1]);
  onAndroid(31);
  // The count stays at 1: the permissions are granted now, although the last refusal was still
  // remembered when the press came.
  expect(await timesOpened()).toBe(1);
});

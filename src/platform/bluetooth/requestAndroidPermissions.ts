import { type Permission, PermissionsAndroid, Platform } from 'react-native';

import { openAppSettings } from '../links/openAppSettings';

const neededOn = (apiLevel: number): Permission[] => {
  if (apiLevel < 31) return ['android.permission.ACCESS_FINE_LOCATION'];
  return [
    'android.permission.BLUETOOTH_SCAN',
    'android.permission.BLUETOOTH_CONNECT',
    'android.permission.BLUETOOTH_ADVERTISE',
  ];
};

let isRefusedForGood = false;

const request = async (): Promise<boolean> => {
  try {
    const answers = Object.values(await PermissionsAndroid.requestMultiple(neededOn(Number(Platform.Version))));
    isRefusedForGood = answers.includes('never_ask_again');
    return answers.every((answer) => answer === 'granted');
  } catch {
    return false;
  }
};

let asking: Promise<boolean> | undefined;

/**
 * Has Android ask its user for the permissions that Bluetooth needs; true when all are granted. iOS asks by itself.
 * Calls that come while the dialog is open share its answer: Android would refuse a second request at once.
 */
export const requestAndroidPermissions = (): Promise<boolean> => {
  if (Platform.OS !== 'android') return Promise.resolve(false);
  asking ??= request().finally(() => (asking = undefined));
  return asking;
};

/** For a press on a button that needs them: once they are refused for good, only Android's settings can help. */
export const insistOnAndroidPermissions = async (): Promise<void> => {
  const isAskedInVain = isRefusedForGood;
  if (!(await requestAndroidPermissions()) && isAskedInVain) await openAppSettings();
};

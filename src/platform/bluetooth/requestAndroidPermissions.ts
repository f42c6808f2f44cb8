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
 * Has Android ask its user for what Bluetooth needs; true when all of it is held. iOS asks by itself. Who comes while
 * the dialog is open shares its answer: Android would refuse a second request at once.
 */
export const requestAndroidPermissions = (): Promise<boolean> => {
  if (Platform.OS !== 'android') return Promise.resolve(false);
  asking ??= request().finally(() => (asking = undefined));
  return asking;
};

/** For who presses a button that needs them: once refused for good, Android asks no more, and only its settings help. */
export const insistOnAndroidPermissions = async (): Promise<void> => {
  const isAskedInVain = isRefusedForGood;
  if (!(await requestAndroidPermissions()) && isAskedInVain) await openAppSettings();
};

import { type Permission, PermissionsAndroid, Platform } from 'react-native';

const neededOn = (apiLevel: number): Permission[] => {
  if (apiLevel < 31) return ['android.permission.ACCESS_FINE_LOCATION'];
  return [
    'android.permission.BLUETOOTH_SCAN',
    'android.permission.BLUETOOTH_CONNECT',
    'android.permission.BLUETOOTH_ADVERTISE',
  ];
};

const request = async (): Promise<boolean> => {
  try {
    const answers = await PermissionsAndroid.requestMultiple(neededOn(Number(Platform.Version)));
    return Object.values(answers).every((answer) => answer === 'granted');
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

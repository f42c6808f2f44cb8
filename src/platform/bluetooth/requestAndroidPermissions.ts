import { type Permission, PermissionsAndroid, Platform } from 'react-native';

const neededOn = (apiLevel: number): Permission[] => {
  if (apiLevel < 31) return ['android.permission.ACCESS_FINE_LOCATION'];
  return [
    'android.permission.BLUETOOTH_SCAN',
    'android.permission.BLUETOOTH_CONNECT',
    'android.permission.BLUETOOTH_ADVERTISE',
  ];
};

/** Has Android ask its user for what Bluetooth needs; true when all of it is held. iOS asks by itself. */
export const requestAndroidPermissions = async (): Promise<boolean> => {
  if (Platform.OS !== 'android') return false;
  try {
    const answers = await PermissionsAndroid.requestMultiple(neededOn(Platform.Version));
    return Object.values(answers).every((answer) => answer === 'granted');
  } catch {
    return false;
  }
};

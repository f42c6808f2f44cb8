/*
 * Tells whether the app may write to the shared storage, asking the user only if the permission
 * isn't held yet. A refusal and a failed call both come out as false, so callers need no catch.
 */
import { PermissionsAndroid } from 'react-native';

const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

const requestWritePermission = async (): Promise<boolean> => {
  try {
    return (await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE)) === PermissionsAndroid.RESULTS.GRANTED;
  } catch (error) {
    console.warn('The permission to write files could not be asked for', error);
    return false;
  }
};

/** Asks the user when nobody has yet. */
export const checkWritePermission = async (): Promise<boolean> => {
  try {
    return (await PermissionsAndroid.check(WRITE_EXTERNAL_STORAGE)) || (await requestWritePermission());
  } catch (error) {
    console.warn('The permission to write files could not be checked', error);
    return false;
  }
};

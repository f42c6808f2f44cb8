import * as Application from 'expo-application';
import * as Crypto from 'expo-crypto';
import * as Device from 'expo-device';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

import type { DeviceDescription } from './types';

const ID_NAME = 'device.id';

/** iOS has no lasting id of its own: one is made and kept in the Keychain. */
const deviceId = (): string => {
  if (Platform.OS === 'android') return Application.getAndroidId();
  const kept = SecureStore.getItem(ID_NAME);
  if (kept) return kept;
  const made = Crypto.randomUUID();
  SecureStore.setItem(ID_NAME, made, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY });
  return made;
};

export const device: DeviceDescription = {
  id: deviceId(),
  hardware: Device.modelId ?? Device.designName ?? '',
  manufacturer: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  appId: Application.applicationId,
  appVersion: Application.nativeApplicationVersion,
  appBuild: Application.nativeBuildVersion,
};

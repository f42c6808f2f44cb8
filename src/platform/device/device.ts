import * as Application from 'expo-application';
import * as Crypto from 'expo-crypto';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import { secureEntries } from '../secure_store/secureEntries';
import type { DeviceDescription } from './types';

const ID_NAME = 'device.id';

/** iOS has no lasting id, so the app makes one and keeps it. Where nothing can be kept, it lasts for this run. */
const deviceId = (): string => {
  if (Platform.OS === 'android') return Application.getAndroidId();
  const kept = secureEntries.read(ID_NAME);
  if (kept) return kept;
  const made = Crypto.randomUUID();
  try {
    secureEntries.write(ID_NAME, made);
  } catch {
    // The next start tries to keep one.
  }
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

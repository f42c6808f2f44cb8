/*
 * Settles system and size once, at load, for native builds; whatever isn't iOS counts as Android
 * here.
 */
import { DeviceType, deviceType } from 'expo-device';
import { Platform } from 'react-native';

export const operatingSystem: 'ios' | 'android' | 'web' = Platform.OS === 'ios' ? 'ios' : 'android';

export const isIOS = operatingSystem === 'ios';
export const isAndroid = operatingSystem === 'android';

export const isTablet: boolean = deviceType === DeviceType.TABLET;

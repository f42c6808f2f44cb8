import { Dimensions, PixelRatio } from 'react-native';

import { operatingSystem } from '@/platform/device/operatingSystem';

import { createNormalizeSize } from './createNormalizeSize';

const { width, height } = Dimensions.get('window');

/** Fits a size of the design to this device, by the window that the app started with. */
export const normalizeSize = createNormalizeSize({
  width,
  height,
  pixelRatio: PixelRatio.get(),
  isAndroid: operatingSystem === 'android',
});

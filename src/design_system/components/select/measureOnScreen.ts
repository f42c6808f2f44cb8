import { Platform, type View } from 'react-native';

import type { Box } from './placePicker';

/** Where a view is in the window; on Android the window begins above the status bar. */
export const measureOnScreen = (view: View, onMeasured: (box: Box) => void): void => {
  if (Platform.OS === 'android') {
    view.measure((_x, _y, width, height, x, y) => onMeasured({ x, y, width, height }));
  } else {
    view.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height }));
  }
};

import type { TextStyle } from 'react-native';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

/**
 * Turns left and right round in right-to-left layouts, as phones do. The browser's own "start"
 * would go by each text's first letter and leave a price or a foreign name on the wrong side.
 */
export const alongReading = (textAlign: TextStyle['textAlign']): TextStyle['textAlign'] => {
  if (textAlign === 'left') return isRTLEnabled() ? 'right' : 'left';
  return textAlign === 'right' && isRTLEnabled() ? 'left' : textAlign;
};
